/*
 * Runs a circle: wait for a ship, let her arrive, play the video, give the gold, send her away,
 * wait again. StartInterval sets the pause between ships, and AwaitShip watches for the moment
 * when the next may come. The amount follows the idle earnings all the while.
 */
#include "game/videos/cashship/InstantCashAdShipModel.h"

#include <algorithm>

#include "base/reactive/CombineLatest.h"

namespace varnholt {

InstantCashAdShipModel::InstantCashAdShipModel(IDisposer& life, const Surroundings& around)
    : _life(life),
      _around(around),
      _interval(around.Time, around.Dispatcher, life),
      _amount(ToProperty(around.IdleEarnings.UnBoostedIdleCashPerSecond().Select([](double perSecond) {
        // At 2 gold a second the ship brings 3600; at 0.1 it would be 180, so the minimum of 500
        // holds.
        return std::max(perSecond * K_idleCashPerSecondFactor, K_minimumCash);
      }),
                         life)) {}

void InstantCashAdShipModel::Initialize() {
  StartInterval();
  AwaitShip();
}

void InstantCashAdShipModel::AwaitShip() {
  const auto isEarning = [](double perSecond) { return perSecond > 0; };
  // All three must be true at the same moment. First() ends the watch after one arrival, so
  // AwaitShip has to be called again for each further ship.
  _awaiting.Set(CombineUsingAnd(_interval.IsExpired(), _around.OfferedVideos.Ads().IsAdReady(),
                                _around.IdleEarnings.UnBoostedIdleCashPerSecond().Select(isEarning))
                    .IfTrue()
                    .First()
                    .Subscribe(_life, [this] { _isArriving.OnNext(); }));
}

void InstantCashAdShipModel::PlayAd() {
  _around.OfferedVideos.Play(
      RewardedVideoPlacement::InstantCashShip, _life, [this] { return GiveInstantCash(); },
      [this] { SendAway(); });
}

RewardOverlayDto InstantCashAdShipModel::GiveInstantCash() {
  const double gold = _amount.Value();
  _around.Cash.Add(gold);
  // The pause counts from the gift, not from the ship's leaving.
  StartInterval();
  return {.RewardType = RewardOverlayType::InstantCashShip,
          .HeaderText = _around.Terms.Get("CashReceived"),
          .DescriptionText = LocalizationKeys::Cash(gold)};
}

// If the next ship is due already, as the reward was on the screen for long, the interval begins anew:
// otherwise this one would turn round in the harbour.
void InstantCashAdShipModel::SendAway() {
  _shouldSailAway.OnNext();
  if (_interval.IsExpired().Value()) StartInterval();
  AwaitShip();
}

}  // namespace varnholt
