/*
 * Wraps a vector so that each change is first made and then told through CollectionChanges. Single
 * changes are told with their index and value, Clear only as a new count. Items gives read access
 * alone, so no change gets past the listeners.
 */
#pragma once
#include <algorithm>
#include <cstddef>
#include <vector>

#include "base/reactive/CollectionChanges.h"

namespace varnholt {

// A list that tells what happens to it.
template <class T>
class ReactiveCollection final : public CollectionChanges<std::size_t, T> {
 public:
  ReactiveCollection() = default;
  explicit ReactiveCollection(std::vector<T> items) : _items(std::move(items)) {}

  const std::vector<T>& Items() const { return _items; }
  std::int32_t Count() const override { return static_cast<std::int32_t>(_items.size()); }
  const T& operator[](std::size_t index) const { return _items.at(index); }
  auto begin() const { return _items.begin(); }
  auto end() const { return _items.end(); }
  bool Contains(const T& item) const { return std::find(begin(), end(), item) != end(); }

  void Add(T item) { Insert(_items.size(), std::move(item)); }
  // The index may be 0 up to the size, where the size appends. Putting x at 1 into a, b gives a,
  // x, b and tells index 1. The list keeps a copy, so the value being told doesn't depend on what
  // listeners do to the list.
  void Insert(std::size_t index, T item) {
    _items.insert(_items.begin() + static_cast<std::ptrdiff_t>(index), item);
    this->TellAdded(index, std::move(item));
  }
  void RemoveAt(std::size_t index) {
    // A bad index throws here, before anything is changed or told.
    T item = std::move(_items.at(index));
    _items.erase(_items.begin() + static_cast<std::ptrdiff_t>(index));
    this->TellRemoved(index, std::move(item));
  }
  // Takes out the first equal item only; without one, nothing is told.
  bool Remove(const T& item) {
    const auto at = std::find(begin(), end(), item);
    if (at == end()) return false;
    RemoveAt(static_cast<std::size_t>(at - begin()));
    return true;
  }
  void Replace(std::size_t index, T item) {
    T before = std::exchange(_items.at(index), item);
    this->TellReplaced(index, std::move(before), std::move(item));
  }
  void Clear() {
    if (_items.empty()) return;
    _items.clear();
    this->TellCount();
  }

 private:
  std::vector<T> _items;
};

}  // namespace varnholt
