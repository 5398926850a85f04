#include <stdexcept>

#include "game/daily/calendar/DailyRewardsPanelView.h"
#include "game/daily/logbook/NextStepKind.h"
#include "game/daily/logbook/StepOnIsland.h"
#include "game/daily/missions/MissionsPanelView.h"
#include "game/fleet/tavern/CaptainsGatchaPanelView.h"

namespace varnholt {
namespace {

using enum NextStep::Task;
using At = const StepOnIsland&;

// What it names
std::string Ship(At at) { return at.Game.Terms.Get(at.Game.ShipTable.GetName(at.Step.ShipType)); }
std::string Level(At at) { return LogText(at.Step.Level); }

// Where it leads
void LookAtDock(At at, std::int32_t dock) { at.Game.Camera.LookAt(at.Game.Island.Dock(dock).Root()); }
void LookAtHerDock(At at) { LookAtDock(at, at.Game.OwnDocks.GetDockIndex(at.Step.ShipId)); }
// A wide screen shows her dock anyway: something has to happen there.
void SendHerOut(At at) {
  LookAtHerDock(at);
  if (ShipModel* ship = at.Game.Ships.GetShipModel(at.Step.ShipId)) ship->State.StartRoute();
}
void LookAtBeacon(At at) { at.Game.Camera.LookAt(at.Game.Beacon.TutorialArrowTransform()); }
void OpenHerPanel(At at) { at.Game.ShipPanel.OpenPanelFor(at.Step.ShipId, ShipyardType::Construction); }
template <class TView>
void OpenPanel(At at) {
  at.Game.OpenPanels.OpenPanel<TView>();
}
template <BattleMode kMode>
void OpenBattleMap(At at) {
  if (at.Game.Mode.SelectedBattleMode().Value() != kMode) at.Game.Mode.SwitchBattleSelectionMode();
  at.Game.Places.SwitchTo(SceneLocation::OpenPreBattle);
}

}  // namespace

// Whoever adds a task is told by the compiler that its row is missing here.
NextStepKind NextStepKind::Of(NextStep::Task task) {
  switch (task) {
    // Ships and docks
    case SendShip:
      return {"icon_finger", [](At at) { return at.Say("NextStepSendShip", Ship(at)); }, SendHerOut};
    case AwaitShip:
      return {"icon_coin", [](At at) { return at.Say("NextStepAwaitShip", Ship(at)); }, LookAtHerDock};
    case UpgradeShip:
      return {"icon_arrow_up", [](At at) { return at.Say("NextStepUpgradeShip", Ship(at), Level(at)); },
              OpenHerPanel};
    case AutomateShip:
      return {"icon_star",
              [](At at) {
                constexpr std::int32_t kLevel = ShipsData::RouteAutomationUnlocksAtLevel;
                return at.Say("NextStepAutomateShip", LogText(kLevel), Ship(at));
              },
              OpenHerPanel};
    case BuyDock:
      return {"icon_coin",
              [](At at) {
                return at.Say("NextStepBuyDock",
                              NumberFormatter::MinifyFormat(at.Game.Docks.DockPrice().Value()));
              },
              [](At at) { LookAtDock(at, at.Game.Docks.Count().Value()); }};
    case MoorShip:
      return {"icon_hammer", [](At at) { return at.Say("NextStepMoorShip", Ship(at)); },
              [](At at) { at.Game.ShipPanel.OpenPanelFor(at.Step.ShipId, ShipyardType::Inventory); }};
    case MakeRoom:
      return {"icon_hammer", [](At at) { return at.Say("NextStepMakeRoom", Ship(at)); },
              [](At at) { at.Game.ShipPanel.OpenPanelToMakeRoom(at.Step.ShipId, at.Step.ShipType); }};
    case BuildShip:
      return {"icon_hammer", [](At at) { return at.Say("NextStepBuildShip", Ship(at)); },
              [](At at) {
                const std::int32_t type = at.Step.ShipType;
                at.Game.ShipyardPanel.OpenShipyardIn(at.Game.ShipTable.GetShipSizeType(type), type);
              }};

    // Buildings
    case BuildShipyard:
      return {"icon_hammer", [](At at) { return at.Say("NextStepBuildShipyard"); },
              [](At at) { at.Game.ShipyardPanel.FocusTrigger().OnNext(); }};
    case BuildBeacon:
      return {"icon_hammer", [](At at) { return at.Say("NextStepBuildBeacon"); }, LookAtBeacon};
    case BuildTavern:
      return {"icon_hammer", [](At at) { return at.Say("NextStepBuildTavern"); },
              [](At at) { at.Game.Camera.LookAt(at.Game.Tavern.Building()); }};
    case BuildTreasury:
      return {"icon_hammer",
              [](At at) {
                return at.Step.Progress < 1 ? at.Say("NextStepSaveForTreasury")
                                            : at.Say("NextStepBuildTreasury");
              },
              [](At at) { at.Game.Camera.LookAt(at.Game.Treasury.Building()); }};

    // Captains
    case HireCaptain:
      return {"icon_captain", [](At at) { return at.Say("NextStepHireCaptain"); },
              [](At at) {
                if (at.Game.FreeCaptain.IsWaiting().Value())
                  at.Game.FreeCaptain.Hire();
                else
                  OpenPanel<CaptainsGatchaPanelView>(at);
              }};
    case AssignCaptain:
      return {"icon_captain", [](At at) { return at.Say("NextStepAssignCaptain"); }, OpenHerPanel};

    // Battles
    case FightFirstBattle:
      return {"icon_swords", [](At at) { return at.Say("NextStepFightFirstBattle"); }, LookAtBeacon};
    case WinBattles:
      return {"icon_swords",
              [](At at) {
                return at.Step.ShipType ? at.Say("NextStepWinBattles", Ship(at))
                                        : at.Say("NextStepWinBattle", Level(at));
              },
              OpenBattleMap<BattleMode::Saga>};
    case SailOnAdventure:
      return {"icon_swords", [](At at) { return at.Say("NextStepSailOnAdventure"); },
              OpenBattleMap<BattleMode::Adventure>};

    // What the day brings
    case ClaimMissions:
      return {"icon_missions", [](At at) { return at.Say("NextStepClaimMissions"); },
              OpenPanel<MissionsPanelView>};
    case DoMissions:
      return {"icon_missions", [](At at) { return at.Say("NextStepDoMissions"); },
              OpenPanel<MissionsPanelView>};
    case TakeDailyGift:
      return {"icon_gift", [](At at) { return at.Say("NextStepTakeDailyGift"); },
              OpenPanel<DailyRewardsPanelView>};
  }
  throw std::out_of_range("There is no such step");
}

}  // namespace varnholt
