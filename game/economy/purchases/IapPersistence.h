#pragma once
#include <algorithm>

#include "base/reactive/ReactiveCollection.h"
#include "base/time/WallClock.h"
#include "game/economy/purchases/IapSavegame.h"

namespace varnholt {

// What this island has bought for money, and since when its offers stand. Nothing of it is ever taken back.
class IapPersistence {
 public:
  IapPersistence(IDisposer& life, IapSavegame& savegame, const WallClock& clock)
      : _life(life), _savegame(savegame), _clock(clock), _purchased(savegame.PurchaseIapIds) {
    _purchased.ObserveCountChanged().Subscribe(life,
                                               [this] { _savegame.PurchaseIapIds = _purchased.Items(); });
    clock.KeepPast(life, [this](const ClockChange& change) {
      for (auto& [id, time] : _savegame.OfferUnlockedTimes) {
        time = change.Past(time.Time());
        _unlockedTimes[id].SetForced(time.Time());
      }
    });
  }

  const IReadOnlyReactiveProperty<bool>& GetIsPurchased(std::int32_t iapId) {
    const auto known = _isPurchased.find(iapId);
    if (known != _isPurchased.end()) return known->second;
    return _isPurchased
        .emplace(iapId, ToProperty(_purchased.ObserveCountChanged(true).Select(
                                       [this, iapId](std::int32_t) { return _purchased.Contains(iapId); }),
                                   _life))
        .first->second;
  }
  const ReactiveCollection<std::int32_t>& PurchasedIapIds() const { return _purchased; }
  void AddPurchasedIap(std::int32_t iapId) { _purchased.Add(iapId); }  // again for each time it was bought

  const IReadOnlyReactiveProperty<std::optional<DateTime>>& GetUnlockedTime(std::int32_t iapId) {
    return _unlockedTimes[iapId];
  }
  void SetOfferUnlockedTime(std::int32_t id) {  // the first time counts
    if (!_savegame.OfferUnlockedTimes.try_emplace(id, _clock.UtcNow()).second) return;
    _unlockedTimes[id].Set(_clock.UtcNow());
  }

  // The store may deliver a purchase again; the island is given it once.
  bool HasTransaction(const std::string& id) const {
    return std::ranges::find(_savegame.TransactionIds, id) != _savegame.TransactionIds.end();
  }
  void AddTransaction(const std::string& id) { _savegame.TransactionIds.push_back(id); }

 private:
  IDisposer& _life;
  IapSavegame& _savegame;
  const WallClock& _clock;
  ReactiveCollection<std::int32_t> _purchased;
  std::map<std::int32_t, IReadOnlyReactiveProperty<bool>> _isPurchased;
  std::map<std::int32_t, ReactiveProperty<std::optional<DateTime>>> _unlockedTimes;
};

}  // namespace varnholt
