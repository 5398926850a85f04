#pragma once
#include <algorithm>
#include <cstdint>
#include <utility>
#include <vector>

#include "base/reactive/Subject.h"

namespace varnholt {

// A stack that tells what is put on it and taken off.
template <class T>
class ReactiveStack {
 public:
  void Push(T entry) {
    _entries.push_back(entry);
    _added.OnNext(std::move(entry));
  }
  T Pop() {
    T entry = Peek();
    _entries.pop_back();
    _removed.OnNext(entry);
    return entry;
  }
  const T& Peek() const { return _entries.at(_entries.size() - 1); }  // throws when it is empty
  std::int32_t Count() const { return static_cast<std::int32_t>(_entries.size()); }
  bool Contains(const T& entry) const { return std::find(begin(), end(), entry) != end(); }

  // The top-most first.
  auto begin() const { return _entries.rbegin(); }
  auto end() const { return _entries.rend(); }
  const std::vector<T>& FromLowest() const { return _entries; }

  const Observable<T>& ObserveAdd() const { return _added; }
  const Observable<T>& ObserveRemove() const { return _removed; }

 private:
  std::vector<T> _entries;
  Subject<T> _added, _removed;
};

}  // namespace varnholt
