#pragma once
#include <functional>
#include <map>
#include <optional>
#include <utility>

namespace varnholt {

// A value that is made when somebody first asks for it, and then kept. If making it fails, the next one who
// asks tries again.
template <class T>
class LazyValue {
 public:
  explicit LazyValue(std::function<T()> create) : _create(std::move(create)) {}
  const T& Value() const {
    if (!_value) {
      _value.emplace(_create());
      _create = nullptr;  // and what it held on to
    }
    return *_value;
  }

 private:
  mutable std::function<T()> _create;
  mutable std::optional<T> _value;
};

// The same for each key.
template <class K, class V>
class LazyDictionary {
 public:
  explicit LazyDictionary(std::function<V(const K&)> factory) : _factory(std::move(factory)) {}
  const V& operator[](const K& key) const {
    auto found = _values.find(key);
    if (found == _values.end()) found = _values.emplace(key, _factory(key)).first;
    return found->second;
  }

 private:
  std::function<V(const K&)> _factory;
  mutable std::map<K, V> _values;
};

}  // namespace varnholt
