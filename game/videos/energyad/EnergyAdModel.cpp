/*
 * Offers energy when the interval has passed and little is left, then grants it and waits again.
 */
#include "game/videos/energyad/EnergyAdModel.h"

#include "base/reactive/CombineLatest.h"

namespace varnholt {

void EnergyAdModel::Initialize() {
  // Nothing is offered until the tutorial of the ship battles is complete; the first interval
  // begins only then.
  _around.Tutorial.ShipBattlesTutorialComplete().IfTrue().First().Subscribe(_life, [this] {
    StartInterval();
    AwaitNeed();
  });
}

void EnergyAdModel::PlayAd() {
  _around.OfferedVideos.Play(
      RewardedVideoPlacement::EnergyAd, _life, [this] { return Grant(); },
      [this] {
        _shouldShow.Set(false);
        AwaitNeed();  // only now: the interval may have passed while the reward was on the screen
      });
}

void EnergyAdModel::AwaitNeed() {
  const auto isLow = [most = _around.EnergyRules.MaxAmmoForAdToBeShown](double energy) {
    // The limit itself counts as low: with a limit of 5, an energy of 5 gets the offer and 5.5
    // does not.
    return energy <= most;
  };
  // After First() nobody watches the energy any more, so the offer stays even if it fills up
  // again.
  _awaiting.Set(CombineUsingAnd(_interval.IsExpired(), _around.Energy.Amount().Select(isLow))
                    .IfTrue()
                    .First()
                    .Subscribe(_life, [this] { _shouldShow.Set(true); }));
}

RewardOverlayDto EnergyAdModel::Grant() {
  const EnergyConfig& config = _around.EnergyRules;
  _around.Energy.Add(config.AdEnergyAmount);
  StartInterval();
  return {.RewardType = RewardOverlayType::EnergyAd,
          .RewardOverlayContent = config.EnergyAdRewardSprite,
          .HeaderText = _around.Texts.Get("EnergyAdRewardPanelHeader"),
          .DescriptionText = _around.Texts.EnergyAdRewardPanelDescription(config.AdEnergyAmount)};
}

}  // namespace varnholt
