#pragma once
#include "game/balance/RewardItem.h"
#include "game/balance/RewardType.h"
#include "game/battle/saga/SagaBattlesPersistence.h"
#include "game/fleet/captains/CaptainsPool.h"
#include "game/rewards/gifts/IRewardProcessor.h"

namespace varnholt {

// Who has come far enough in the saga gets a captain as a gift.
class FreeCaptainModel {
 public:
  static constexpr std::int32_t K_unlockBattleLevel = 16, K_captainId = 1;
  FreeCaptainModel(IDisposer& life, const SagaBattlesPersistence& saga, const CaptainsPool& captains,
                   IRewardProcessor& rewards)
      : _isWaiting(ToProperty(CombineLatest(saga.CurrentLevel(), captains.GetCaptain(K_captainId).Stars(),
                                            [](std::int32_t level, std::int32_t stars) {
                                              return level >= K_unlockBattleLevel && stars == 0;
                                            }),
                              life)),
        _rewards(rewards) {}

  const IReadOnlyReactiveProperty<bool>& IsWaiting() const { return _isWaiting; }
  void Hire() const {
    if (_isWaiting.Value())
      _rewards.ProcessReward({.RewardType = RewardType::Captain, .SubType = K_captainId, .Amount = 1}, false);
  }

 private:
  const IReadOnlyReactiveProperty<bool> _isWaiting;
  IRewardProcessor& _rewards;
};

}  // namespace varnholt
