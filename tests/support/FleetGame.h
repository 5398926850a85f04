#pragma once
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "game/UnseenGame.h"
#include "game/fleet/ShipModelPool.h"
#include "game/idle/IdleCashModel.h"
#include "game/screen/tutorial/TutorialPersistence.h"
#include "game/shell/savegame/NewSavegame.h"

namespace varnholt {

// The fleet with its real rules and tables, and nobody who looks at it.
class FleetGame : public testing::Test, protected UnseenGame {
 protected:
  // Tenths of a second to play until a clock that was set back is believed.
  static constexpr int kUntilBelieved = static_cast<int>(DeviceClock::kDoubt * 10) + 10;

  FleetGame() : UnseenGame(7) {}
  void NewGame() {
    _savegame = NewSavegame(_now, "1", "1");
    StartGame();
  }

  SavegameData& Remembered() { return _savegame.Data; }
  ShipSavegame& FirstRecord() { return Remembered().ShipsPoolSavegame.ShipSavegames.front(); }
  ShipModelPool& Pool() { return Get<ShipModelPool>(); }
  ShipModel& First() { return *Pool().ShipModels()[0]; }
  double Cash() { return Remembered().CashSavegame.Amount; }
  void SetCash(double amount) { Get<CashPersistence>().Add(amount - Cash()); }

  // Whatever happens from here on is forgotten by Kill, unless the game has saved it.
  void AwaitSaves() {
    Get<ISavegameScheduler>().OnBeforeSaving().Subscribe(_game->Lifetime(), [this] { _saved = _savegame; });
  }
  void Kill() {
    _game.reset();
    _player.reset();
    _savegame = _saved;
    StartGame();
  }

 private:
  GameSavegame _saved;
};

}  // namespace varnholt
