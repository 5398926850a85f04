#pragma once
#include "base/container/IInitializable.h"
#include "game/balance/RewardItem.h"
#include "game/balance/RewardType.h"
#include "game/battle/saga/SagaBattlesPersistence.h"
#include "game/fleet/captains/CaptainPortraits.h"
#include "game/fleet/captains/CaptainsPool.h"
#include "game/hud/IHudBubbles.h"
#include "game/rewards/gifts/IRewardProcessor.h"
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// Who has come far enough in the saga is offered a captain as a gift.
class FreeCaptainBubbleController final : public IInitializable {
 public:
  static constexpr std::int32_t K_unlockBattleLevel = 16, K_captainId = 1;
  FreeCaptainBubbleController(IDisposer& life, IHudBubbles& bubbles, const SagaBattlesPersistence& saga,
                              const CaptainsPool& captains, IRewardProcessor& rewards,
                              const LocalizationKeys& texts)
      : _life(life),
        _bubbles(bubbles),
        _saga(saga),
        _stars(captains.GetCaptain(K_captainId).Stars()),
        _rewards(rewards),
        _texts(texts) {}

  void Initialize() override {
    _bubbles.Add(_life,
                 {.Place = HudBubblePlace::Offers,
                  .Icon = CaptainPortraits::Small(K_captainId),
                  .IsVisible = CombineLatest(_saga.CurrentLevel(), _stars,
                                             [](std::int32_t level, std::int32_t stars) {
                                               return level >= K_unlockBattleLevel && stars == 0;
                                             }),
                  .OnTap = [this] { Hire(); },
                  .Text = _texts.Language().Select([this](const std::string&) { return _texts.Get("Free"); }),
                  .Shines = true});
  }

 private:
  void Hire() {
    if (_stars.Value() == 0)
      _rewards.ProcessReward({.RewardType = RewardType::Captain, .SubType = K_captainId, .Amount = 1}, false);
  }

  IDisposer& _life;
  IHudBubbles& _bubbles;
  const SagaBattlesPersistence& _saga;
  const IReadOnlyReactiveProperty<std::int32_t>& _stars;
  IRewardProcessor& _rewards;
  const LocalizationKeys& _texts;
};

}  // namespace varnholt
