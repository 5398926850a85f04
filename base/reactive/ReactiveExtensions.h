#pragma once
#include <cstdint>
#include <memory>
#include <utility>
#include <vector>

#include "base/reactive/Disposer.h"
#include "base/reactive/ReactiveCollection.h"
#include "base/reactive/ReactiveProperty.h"

namespace varnholt {

// The bridge between a savegame section and the game: the value lives here, and each change is written back
// before anyone else hears of it. After the owner's end the value can still be used, but is written nowhere.
//   Amount = GetReactivePersistence(life, section.Amount, [&](double v) { section.Amount = v; });
template <class T, class F>
ReactiveProperty<T> GetReactivePersistence(IDisposer& owner, T start, F write) {
  ReactiveProperty<T> property(std::move(start));
  property.Skip(1).Subscribe(owner, std::move(write));
  return property;
}
// The same for a member that is of the value's own type.
template <class T>
ReactiveProperty<T> Remembered(IDisposer& owner, T& stored) {
  return GetReactivePersistence(owner, stored, [&stored](const T& value) { stored = value; });
}

// How many values have come since this call.
template <class T>
IReadOnlyReactiveProperty<std::int32_t> ToPublishedAmount(IDisposer& owner, const Observable<T>& source) {
  return ToProperty<std::int32_t>(
      source.Scan(std::int32_t(0), [](std::int32_t count, Pass<T>) { return count + 1; }), owner);
}

// Keeps one subscription for each entry; all are made anew when the count changes:
//   SubscribeForEachEntry(life, docks, [&](IDisposer& entryLife, const Dock& dock) { … });
template <class T, class F>
void SubscribeForEachEntry(IDisposer& owner, const ReactiveCollection<T>& collection, F subscribe) {
  if (owner.Ended()) return;
  const auto current = std::make_shared<std::shared_ptr<Disposer>>();
  const auto subscribeAll = [current, &collection, subscribe] {
    const auto life = std::make_shared<Disposer>();
    if (const auto last = std::exchange(*current, life)) last->Dispose();
    const std::vector<T> entries = collection.Items();
    for (const T& entry : entries) {
      if (life->Ended()) return;  // a subscription changed the collection: all have been made anew
      subscribe(*life, entry);
    }
  };
  OnDisposal(owner, [current] { (*current)->Dispose(); });
  collection.ObserveCountChanged().Subscribe(owner, subscribeAll);
  subscribeAll();
}

}  // namespace varnholt
