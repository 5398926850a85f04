#pragma once
#include "base/app/IDispatcher.h"
#include "base/container/IInitializable.h"
#include "base/reactive/ReplaySubject.h"
#include "game/economy/CashPersistence.h"
#include "game/idle/IdleCashCalculationModel.h"
#include "game/idle/IdleSavegame.h"
#include "game/idle/MaxIdleTimeProvider.h"
#include "game/shell/ApplicationTimePersistence.h"
#include "game/shell/TimeService.h"
#include "game/shell/savegame/ISavegameScheduler.h"
#include "game/videos/ads/IAdService.h"

namespace varnholt {

// What the player is told after an absence.
struct IdleCashPanelDto {
  double Cash = 0;
  std::int64_t RewardSeconds = 0;  // that earned something
  std::int64_t Seconds = 0;        // away
  bool operator==(const IdleCashPanelDto&) const = default;
};

// Income goes on while nobody plays. After a short absence it is simply there; after a longer one a panel has
// it, and it stays with the savegame until it is collected.
class IdleCashModel final : public IInitializable {
 public:
  static constexpr std::int64_t kMinIdleTime = 60, kMinIdleTimeFromAd = 300;  // seconds

  struct Surroundings {
    IdleSavegame& Savegame;
    const ApplicationTimePersistence& LastSaved;
    const MaxIdleTimeProvider& MaxIdleTime;
    IdleCashCalculationModel& Trips;
    CashPersistence& Cash;
    ISavegameScheduler& Saving;
    TimeService& TimeAway;
    IDispatcher& Dispatcher;
    const IapDataConfig& Products;
    IapPersistence& Purchases;
    const IAdService* Ads;  // null without a screen
  };
  IdleCashModel(IDisposer& life, const Surroundings& around);
  void Initialize() override;

  const Observable<IdleCashPanelDto>& TriggerPanelOpen() const { return _triggerPanelOpen; }
  double LatestCompleteIdleCash() const { return _absence.Cash; }  // of the last long absence
  void GiveIdleCash() { GiveIdleCashWithMultiplier(1); }
  void GiveIdleCashWithMultiplier(double multiplier);
  // For testers: as if the player had been away so long, with a panel however short that was.
  void CheatAddSeconds(std::int64_t seconds) { Settle(seconds, true); }

 private:
  void SettleAbsence();
  void Settle(std::int64_t away, bool isLong);
  std::int64_t SecondsAway() const;
  double Unclaimed() const;
  void WorkLonger(std::int64_t maxIdleTime);
  void Raise(double times);
  void Pay(double multiplier = 1);

  IDisposer& _life;
  const Surroundings& _around;
  IdleSavegame& _savegame;
  ReplaySubject<IdleCashPanelDto> _triggerPanelOpen;
  IdleCashPanelDto _absence;
  bool _collecting = false;  // a panel shows the gold until the player collects it
};

}  // namespace varnholt
