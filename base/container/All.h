#pragma once
#include <cstddef>
#include <utility>
#include <vector>

namespace varnholt {

// Every binding of I, in binding order, those of outer contexts first.
template <class I>
class All {
 public:
  All() = default;
  explicit All(std::vector<void*> objects) : _objects(std::move(objects)) {}

  class Iterator {
   public:
    explicit Iterator(void* const* at) : _at(at) {}
    I& operator*() const { return *static_cast<I*>(*_at); }
    Iterator& operator++() {
      ++_at;
      return *this;
    }
    bool operator==(const Iterator&) const = default;

   private:
    void* const* _at;
  };
  Iterator begin() const { return Iterator(_objects.data()); }
  Iterator end() const { return Iterator(_objects.data() + _objects.size()); }
  std::size_t size() const { return _objects.size(); }

 private:
  std::vector<void*> _objects;
};

}  // namespace varnholt
