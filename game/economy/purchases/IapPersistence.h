#pragma once
#include <algorithm>

#include "base/reactive/ReactiveCollection.h"
#include "base/reactive/ReactiveDictionary.h"
#include "base/reactive/ReactiveProperty.h"
#include "base/reactive/Scheduler.h"
#include "game/economy/purchases/IapSavegame.h"

namespace varnholt {

// What this island has bought for money, and since when its offers stand. Nothing of it is ever taken back.
class IapPersistence {
 public:
  IapPersistence(IDisposer& life, IapSavegame& savegame, Scheduler& scheduler)
      : _life(life),
        _savegame(savegame),
        _scheduler(scheduler),
        _purchased(savegame.PurchaseIapIds),
        _unlocked(savegame.OfferUnlockedTimes) {
    _purchased.ObserveCountChanged().Subscribe(life,
                                               [this] { _savegame.PurchaseIapIds = _purchased.Items(); });
  }

  const IReadOnlyReactiveProperty<bool>& GetIsPurchased(std::int32_t iapId) {
    return Cached(_isPurchased, iapId, [this, iapId] {
      return _purchased.ObserveCountChanged(true).Select(
          [this, iapId](std::int32_t) { return _purchased.Contains(iapId); });
    });
  }
  const ReactiveCollection<std::int32_t>& PurchasedIapIds() const { return _purchased; }
  void AddPurchasedIap(std::int32_t iapId) { _purchased.Add(iapId); }  // again for each time it was bought

  const IReadOnlyReactiveProperty<std::optional<DateTime>>& GetUnlockedTime(std::int32_t iapId) {
    return Cached(_unlockedTimes, iapId, [this, iapId] {
      return _unlocked.ObserveCountChanged(true).Select([this, iapId](std::int32_t) {
        const SerializableTimestamp* time = _unlocked.Find(iapId);
        return time ? std::optional(time->Time()) : std::nullopt;
      });
    });
  }
  void SetOfferUnlockedTime(std::int32_t id) {  // the first time counts
    if (!_unlocked.Find(id)) _unlocked.Set(id, _scheduler.UtcNow());
  }

  // The store may deliver a purchase again; the island is given it once.
  bool HasTransaction(const std::string& id) const {
    return std::ranges::find(_savegame.TransactionIds, id) != _savegame.TransactionIds.end();
  }
  void AddTransaction(const std::string& id) { _savegame.TransactionIds.push_back(id); }

 private:
  template <class T, class F>
  const IReadOnlyReactiveProperty<T>& Cached(std::map<std::int32_t, IReadOnlyReactiveProperty<T>>& known,
                                             std::int32_t id, F make) {
    const auto at = known.find(id);
    return at != known.end() ? at->second : known.emplace(id, ToProperty<T>(make(), _life)).first->second;
  }

  IDisposer& _life;
  IapSavegame& _savegame;
  Scheduler& _scheduler;
  ReactiveCollection<std::int32_t> _purchased;
  ReactiveDictionary<std::int32_t, SerializableTimestamp> _unlocked;
  std::map<std::int32_t, IReadOnlyReactiveProperty<bool>> _isPurchased;
  std::map<std::int32_t, IReadOnlyReactiveProperty<std::optional<DateTime>>> _unlockedTimes;
};

}  // namespace varnholt
