#pragma once
#include <algorithm>
#include <cstddef>
#include <cstdint>
#include <utility>
#include <vector>

#include "base/reactive/Subject.h"

namespace varnholt {

// A list that tells what happens to it. An item is in, or out, before anyone hears of it; the new count comes
// last.
template <class T>
class ReactiveCollection {
 public:
  struct Change {
    std::size_t index;
    T item;
  };
  struct Replacement {
    std::size_t index;
    T before, item;
  };
  ReactiveCollection() = default;
  explicit ReactiveCollection(std::vector<T> items) : _items(std::move(items)) {}
  ReactiveCollection(const ReactiveCollection&) = delete;

  const std::vector<T>& Items() const { return _items; }
  std::int32_t Count() const { return static_cast<std::int32_t>(_items.size()); }
  const T& operator[](std::size_t index) const { return _items.at(index); }
  auto begin() const { return _items.begin(); }
  auto end() const { return _items.end(); }
  bool Contains(const T& item) const { return std::find(begin(), end(), item) != end(); }

  void Add(T item) { Insert(_items.size(), std::move(item)); }
  void Insert(std::size_t index, T item) {
    _items.insert(_items.begin() + static_cast<std::ptrdiff_t>(index), item);
    _added.OnNext({index, std::move(item)});
    _count.OnNext(Count());
  }
  void RemoveAt(std::size_t index) {
    T item = std::move(_items.at(index));
    _items.erase(_items.begin() + static_cast<std::ptrdiff_t>(index));
    _removed.OnNext({index, std::move(item)});
    _count.OnNext(Count());
  }
  bool Remove(const T& item) {
    const auto at = std::find(begin(), end(), item);
    if (at == end()) return false;
    RemoveAt(static_cast<std::size_t>(at - begin()));
    return true;
  }
  void Replace(std::size_t index, T item) {
    T before = std::exchange(_items.at(index), item);
    _replaced.OnNext({index, std::move(before), std::move(item)});
  }
  void Clear() {
    if (_items.empty()) return;
    _items.clear();
    _count.OnNext(0);
  }

  const Observable<Change>& ObserveAdd() const { return _added; }
  const Observable<Change>& ObserveRemove() const { return _removed; }
  const Observable<Replacement>& ObserveReplace() const { return _replaced; }
  // With `current`, the count at the time of this call comes first.
  Observable<std::int32_t> ObserveCountChanged(bool current = false) const {
    return current ? _count.StartWith(Count()) : Observable<std::int32_t>(_count);
  }

 private:
  std::vector<T> _items;
  Subject<Change> _added, _removed;
  Subject<Replacement> _replaced;
  Subject<std::int32_t> _count;
};

}  // namespace varnholt
