#pragma once
#include "base/app/IDispatcher.h"
#include "base/container/IInitializable.h"
#include "base/reactive/ReplaySubject.h"
#include "game/economy/CashPersistence.h"
#include "game/idle/IdleCashCalculationModel.h"
#include "game/idle/IdleSavegame.h"
#include "game/idle/MaxIdleTimeProvider.h"
#include "game/savegame/ISavegameScheduler.h"
#include "game/shell/ApplicationTimePersistence.h"
#include "game/shell/TimeService.h"

namespace varnholt {

// What the player is told after an absence.
struct IdleCashPanelDto {
  double Cash = 0;
  std::int64_t RewardSeconds = 0;  // that earned something
  std::int64_t Seconds = 0;        // away
  std::int32_t BestShipType = 0;   // that earned most
  bool operator==(const IdleCashPanelDto&) const = default;
};

// Income goes on while nobody plays. After a short absence it is simply there; after a longer one a panel has
// it, and it stays with the savegame until it is collected.
class IdleCashModel final : public IInitializable {
 public:
  static constexpr std::int64_t kMinIdleTime = 60;  // seconds

  IdleCashModel(IDisposer& life, IdleSavegame& savegame, const ApplicationTimePersistence& lastSaved,
                const MaxIdleTimeProvider& maxIdleTime, IdleCashCalculationModel& trips,
                CashPersistence& cash, ISavegameScheduler& savegameScheduler, TimeService& time,
                IDispatcher& dispatcher);
  void Initialize() override;

  const Observable<IdleCashPanelDto>& TriggerPanelOpen() const { return _triggerPanelOpen; }
  void GiveIdleCash() { GiveIdleCashWithMultiplier(1); }
  void GiveIdleCashWithMultiplier(double multiplier);
  // For testers: as if the player had been away so long, with a panel however short that was.
  void CheatAddSeconds(std::int64_t seconds) { Settle(seconds, true); }

 private:
  void SettleAbsence();
  void Settle(std::int64_t away, bool isLong);
  std::int64_t SecondsAway() const;
  double Unclaimed() const;
  std::int32_t BestShip() const;
  void Pay(double multiplier = 1);

  IDisposer& _life;
  IdleSavegame& _savegame;
  const ApplicationTimePersistence& _lastSaved;
  const MaxIdleTimeProvider& _maxIdleTime;
  IdleCashCalculationModel& _trips;
  CashPersistence& _cash;
  ISavegameScheduler& _savegameScheduler;
  TimeService& _time;
  IDispatcher& _dispatcher;
  ReplaySubject<IdleCashPanelDto> _triggerPanelOpen;
  bool _collecting = false;  // a panel has it
};

}  // namespace varnholt
