#pragma once
#include <cstdint>
#include <functional>
#include <optional>
#include <string>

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
    SailOnAdventure,
    BuildTreasury,
    ClaimMissions,
    DoMissions,
    TakeDailyGift
  };
  Task What;
  std::function<bool()> IsDone;
  std::optional<float> Progress = {};  // 0..1, where it takes a while
  std::int32_t ShipType = 0;
  std::string ShipId = {};    // if the player has her already
  std::int32_t Level = 0;     // of her, or of the saga, that is to be reached
  bool IsWithinReach = true;  // false: the player has to save for it first
};

}  // namespace varnholt
