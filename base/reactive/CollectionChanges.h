#pragma once
#include <cstdint>
#include <utility>

#include "base/reactive/Subject.h"

namespace varnholt {

// What a collection tells of itself. An item lies at an index, or under a key; it is in, or out, before
// anyone hears of it. The new count comes last.
template <class At, class T>
class CollectionChanges {
 public:
  struct Change {
    At at;
    T item;
  };
  struct Replacement {
    At at;
    T before, item;
  };
  CollectionChanges() = default;
  CollectionChanges(const CollectionChanges&) = delete;

  virtual std::int32_t Count() const = 0;
  const Observable<Change>& ObserveAdd() const { return _added; }
  const Observable<Change>& ObserveRemove() const { return _removed; }
  const Observable<Replacement>& ObserveReplace() const { return _replaced; }
  // With `current`, the count at the time of this call comes first.
  Observable<std::int32_t> ObserveCountChanged(bool current = false) const {
    return current ? _count.StartWith(Count()) : Observable<std::int32_t>(_count);
  }

 protected:
  ~CollectionChanges() = default;
  void TellAdded(At at, T item) {
    _added.OnNext({std::move(at), std::move(item)});
    TellCount();
  }
  void TellRemoved(At at, T item) {
    _removed.OnNext({std::move(at), std::move(item)});
    TellCount();
  }
  void TellReplaced(At at, T before, T item) {
    _replaced.OnNext({std::move(at), std::move(before), std::move(item)});
  }
  void TellCount() { _count.OnNext(Count()); }

 private:
  Subject<Change> _added, _removed;
  Subject<Replacement> _replaced;
  Subject<std::int32_t> _count;
};

}  // namespace varnholt
