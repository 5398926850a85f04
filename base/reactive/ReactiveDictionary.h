#pragma once
#include <map>

#include "base/reactive/CollectionChanges.h"

namespace varnholt {

// A map that tells what happens to it. It keeps its entries itself, or works on the map of a savegame
// section.
template <class K, class V>
class ReactiveDictionary final : public CollectionChanges<K, V> {
 public:
  ReactiveDictionary() : _map(_own) {}
  explicit ReactiveDictionary(std::map<K, V>& map) : _map(map) {}

  const std::map<K, V>& Entries() const { return _map; }
  std::int32_t Count() const override { return static_cast<std::int32_t>(_map.size()); }
  const V* Find(const K& key) const {
    const auto at = _map.find(key);
    return at == _map.end() ? nullptr : &at->second;
  }
  auto begin() const { return Entries().begin(); }
  auto end() const { return Entries().end(); }

  void Set(const K& key, V value) {
    const auto [at, isNew] = _map.try_emplace(key, value);
    if (isNew) {
      this->TellAdded(key, std::move(value));
    } else {
      V before = std::exchange(at->second, value);
      this->TellReplaced(key, std::move(before), std::move(value));
    }
  }
  bool Remove(const K& key) {
    auto entry = _map.extract(key);
    if (!entry) return false;
    this->TellRemoved(key, std::move(entry.mapped()));
    return true;
  }

 private:
  std::map<K, V> _own;
  std::map<K, V>& _map;
};

}  // namespace varnholt
