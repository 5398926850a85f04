#pragma once
#include <cstdint>
#include <functional>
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
    BuildTreasury
  };
  Task What;
  std::function<bool()> IsDone;
  float Progress = 0;  // 0..1
  std::int32_t ShipType = 0;
  std::string ShipId = {};  // of one that is there
};

}  // namespace varnholt
