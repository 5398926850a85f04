#pragma once
#include <cstdint>
#include <map>
#include <utility>

#include "base/reactive/Subject.h"

namespace varnholt {

// A map that tells what happens to it. It keeps its entries itself, or works on the map of a savegame
// section.
template <class K, class V>
class ReactiveDictionary {
 public:
  struct Change {
    K key;
    V value;
  };
  struct Replacement {
    K key;
    V before, value;
  };
  ReactiveDictionary() : _map(_own) {}
  explicit ReactiveDictionary(std::map<K, V>& map) : _map(map) {}
  ReactiveDictionary(const ReactiveDictionary&) = delete;

  const std::map<K, V>& Entries() const { return _map; }
  std::int32_t Count() const { return static_cast<std::int32_t>(_map.size()); }
  const V* Find(const K& key) const {
    const auto at = _map.find(key);
    return at == _map.end() ? nullptr : &at->second;
  }
  auto begin() const { return Entries().begin(); }
  auto end() const { return Entries().end(); }

  void Set(const K& key, V value) {
    const auto [at, isNew] = _map.try_emplace(key, value);
    if (isNew) {
      _added.OnNext({key, std::move(value)});
      _count.OnNext(Count());
    } else {
      V before = std::exchange(at->second, value);
      _replaced.OnNext({key, std::move(before), std::move(value)});
    }
  }
  bool Remove(const K& key) {
    auto entry = _map.extract(key);
    if (!entry) return false;
    _removed.OnNext({key, std::move(entry.mapped())});
    _count.OnNext(Count());
    return true;
  }

  const Observable<Change>& ObserveAdd() const { return _added; }
  const Observable<Change>& ObserveRemove() const { return _removed; }
  const Observable<Replacement>& ObserveReplace() const { return _replaced; }
  // With `current`, the count at the time of this call comes first.
  Observable<std::int32_t> ObserveCountChanged(bool current = false) const {
    return current ? _count.StartWith(Count()) : Observable<std::int32_t>(_count);
  }

 private:
  std::map<K, V> _own;
  std::map<K, V>& _map;
  Subject<Change> _added, _removed;
  Subject<Replacement> _replaced;
  Subject<std::int32_t> _count;
};

}  // namespace varnholt
