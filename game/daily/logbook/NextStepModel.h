#pragma once
#include <optional>

#include "game/balance/BattleShipConfig.h"
#include "game/battle/BattleUnlockModel.h"
#include "game/battle/saga/SagaBattlesPersistence.h"
#include "game/daily/treasures/BoostCardsUnlockModel.h"
#include "game/economy/EnergyPersistence.h"
#include "game/fleet/ShipModelPool.h"
#include "game/fleet/captains/CaptainsGatchaModel.h"
#include "game/fleet/captains/CaptainsUnlockModel.h"
#include "game/fleet/shipyard/ShipyardModel.h"
#include "game/harbour/NextDockModel.h"
#include "game/screen/tutorial/TutorialPersistence.h"

namespace varnholt {

// One thing that is worth doing.
struct NextStep {
  enum class Task {
    SendShip,
    AwaitShip,
    UpgradeShip,
    BuyDock,
    BuildShipyard,
    MakeRoom,
    BuildShip,
    MoorShip,
    AutomateShip,
    HireCaptain,
    BuildTavern,
    AssignCaptain,
    BuildBeacon,
    FightFirstBattle,
    WinBattles,
    BuildTreasury
  };
  Task What;
  float Progress = 0;  // 0..1
  std::int32_t ShipType = 0;
  std::string ShipId = {};  // of one that is there
  // Her level, a battle's, or how many docks, ships or captains' cards there will be
  std::int32_t Goal = 0;
};

// Decides what helps most now. Who has settled on two islands follows the missions, and is told only of docks
// and of ships that wait for a hand. It is read, not remembered: whoever comes back finds the right page.
class NextStepModel {
 public:
  struct Surroundings {
    const TutorialPersistence& Tutorial;
    const ShipModelPool& Ships;
    const ShipsData& Data;
    const ShipPerformance& Performance;
    const DocksModelPool& Docks;
    const NextDockModel& NextDock;
    const ShipyardModel& Shipyard;
    const AvailableShipsModel& Available;
    const ShipBlueprintPersistence& Blueprints;
    const CashPersistence& Cash;
    const CaptainsUnlockModel& Tavern;
    const CaptainsPool& Captains;
    const CaptainAssignmentsPersistence& OnBoard;
    const CaptainsGatchaModel& Draws;
    const BattleUnlockModel& Battles;
    const BoostCardsUnlockModel& Treasury;
    const SagaBattlesPersistence& Saga;
    const SagaBattlesData& Levels;
    const BattleShipConfig& Fights;
    const EnergyPersistence& Energy;
    const Scheduler& Time;
  };
  NextStepModel(IDisposer& life, const Surroundings& around);
  std::optional<NextStep> Now() const;
  bool IsDone(const NextStep& step) const;

 private:
  // With the first battle the missions open.
  bool MissionsLead() const { return _around.Tutorial.ShipBattlesTutorialComplete().Value(); }

  bool HasSettled() const {
    constexpr std::int32_t kDocks = 8;  // those of the first two islands
    return _around.Docks.Count().Value() >= kDocks;
  }
  bool AllSailAlone() const;
  double Income() const;  // a second
  double Loot(std::int32_t shipType, std::int32_t level) const;

  std::optional<NextStep> FirstVoyage() const;
  std::optional<NextStep> FirstUpgrade() const;
  std::optional<NextStep> NextCaptain() const;
  std::optional<NextStep> FreeCaptain() const;
  std::int32_t CaptainCards() const;
  std::optional<NextStep> FirstBattle() const;
  std::optional<NextStep> NextBlueprint() const;
  std::optional<NextStep> ShipForEmptyDock() const;
  std::optional<NextStep> Successor() const;
  const ShipModel* PoorestInDock(SizeType size) const;
  std::optional<NextStep> Treasury() const;
  std::optional<NextStep> LetHerSailAlone() const;
  std::optional<NextStep> BestInvestment() const;
  NextStep NextDock() const;
  double UpgradeCosts(std::int32_t shipType, std::int32_t from, std::int32_t to) const;
  float Saved(double price) const;

  const Surroundings& _around;
  TimeSpan _newsOfCaptains;  // when one was hired or went aboard, or could be hired
};

}  // namespace varnholt
