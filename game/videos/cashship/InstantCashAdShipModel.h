#pragma once
#include "base/container/IInitializable.h"
#include "base/time/SyncedCountdownTimer.h"
#include "game/economy/CashPersistence.h"
#include "game/fleet/IdleCashPerSecondProvider.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "game/videos/ads/VideoRewards.h"

namespace varnholt {

// Every few minutes a ship brings gold for a video: as much as the fleet earns in half an hour without the
// player.
class InstantCashAdShipModel final : public IInitializable {
 public:
  static constexpr std::int64_t K_interval = 120;  // seconds
  static constexpr double K_idleCashPerSecondFactor = 1800, K_minimumCash = 500;

  struct Surroundings {
    CashPersistence& Cash;
    const IdleCashPerSecondProvider& IdleEarnings;
    VideoRewards& OfferedVideos;
    const LocalizationKeys& Terms;
    Scheduler& Time;
    const IDispatcher& Dispatcher;
  };
  InstantCashAdShipModel(IDisposer& life, const Surroundings& around);
  void Initialize() override;

  const Observable<Unit>& InstantCashAdShipIsArriving() const { return _isArriving; }
  const Observable<Unit>& ShouldSailAway() const { return _shouldSailAway; }  // without her gold
  const IReadOnlyReactiveProperty<double>& InstantCashAmount() const { return _amount; }
  void PlayAd();
  void ShowBubble() { _isArriving.OnNext(); }  // for testers

 private:
  void StartInterval() { _interval.StartFromNow(K_interval); }
  void AwaitShip();
  RewardOverlayDto GiveInstantCash();
  void SendAway();

  IDisposer& _life;
  const Surroundings& _around;
  SyncedCountdownTimer _interval;
  const IReadOnlyReactiveProperty<double> _amount;
  Subject<Unit> _isArriving, _shouldSailAway;
  SerialDisposable _awaiting;
};

}  // namespace varnholt
