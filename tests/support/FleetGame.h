#pragma once
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/app/CheckSubContext.h"
#include "base/app/ReactiveDispatcher.h"
#include "base/container/Context.h"
#include "base/logging/IMVPLogger.h"
#include "base/random/RandomRangeProviderService.h"
#include "engine/storage/Assets.h"
#include "game/RulesInstaller.h"
#include "game/balance/BalanceInstaller.h"
#include "game/balance/ImportEntityProvider.h"
#include "game/fleet/ShipModelPool.h"
#include "game/idle/IdleCashModel.h"
#include "game/island/locations/UnseenLocations.h"
#include "game/reports/analytics/AnalyticsInstaller.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "game/screen/tutorial/TutorialPersistence.h"
#include "game/shell/ApplicationTimePersistence.h"
#include "game/shell/SessionService.h"
#include "game/shell/savegame/GameSavegame.h"
#include "game/shell/savegame/NewSavegame.h"
#include "game/shell/savegame/SavegameInstaller.h"
#include "packages/promises/Promise.h"

namespace varnholt {

// The fleet with its real rules and tables, and nobody who looks at it. StartGame goes on from what the
// savegame remembers.
class FleetGame : public testing::Test {
 protected:
  FleetGame() {
    _root.Instance<Scheduler>(_scheduler);
    _root.Instance<IDispatcher>(_dispatcher);
    _root.Instance<IMVPLogger>(_log);
    _root.Single<TimeService>();
    _root.Single<SessionService>();
    _root.Single<ImportEntityProvider>(Assets().Folder("tables"));
    _root.Single<RandomRangeProviderService>(7u);
    _root.Single<Texts>(Assets().Folder("texts"));
    _root.Single<LocalizationKeys>();
    InstallBalance(_root);
    InstallAnalytics(_root);
    _root.Start();
    StartGame();
  }
  void NewGame() {
    _savegame = NewSavegame(_now, "1", "1");
    StartGame();
  }
  void StartGame() {
    if (_game) Get<ISavegameScheduler>().SaveAll();
    _game.reset();
    _player.reset();
    _player = std::make_unique<Context>("Savegame", &_root);
    _game = std::make_unique<Context>("Game", _player.get());
    _player->Instance(_savegame);
    InstallSections(*_player);
    _player->Single<ApplicationTimePersistence>();
    _player->Single<Saver>();
    BindDisposers(*_game);
    _game->Single<UnseenLocations>();
    InstallRules(*_player, *_game);
    _player->Start();
    _game->Start();
  }
  template <class T>
  T& Get() {
    return _game->Get<T>();
  }

  // Frame by frame, a tenth of a second each.
  void Play(int tenths) {
    while (tenths-- > 0) {
      _now = _now + TimeSpan::FromMilliseconds(100);
      _scheduler.RunFrame(0.1);
    }
  }
  void Sleep(double seconds) {  // in the background
    _dispatcher.Pause.OnNext(true);
    Get<ISavegameScheduler>().SaveAll();
    _now = _now + TimeSpan::FromMilliseconds(static_cast<std::int64_t>(seconds * 1000));
    _dispatcher.Pause.OnNext(false);
  }

  SavegameData& Remembered() { return _savegame.Data; }
  ShipSavegame& FirstRecord() { return Remembered().ShipsPoolSavegame.ShipSavegames.front(); }
  ShipModelPool& Pool() { return Get<ShipModelPool>(); }
  ShipModel& First() { return *Pool().ShipModels()[0]; }
  double Cash() { return Remembered().CashSavegame.Amount; }
  void SetCash(double amount) { Get<CashPersistence>().Add(amount - Cash()); }

  struct Notes final : IMVPLogger {
    void Log(LogLevel level, const std::string& message, const Exception&) override {
      if (level == LogLevel::Error) errors.push_back(message);
    }
    std::vector<std::string> errors;
  };
  struct Saver final : ISavegameScheduler {
    using Interfaces = Serves<ISavegameScheduler, Saver>;
    const Observable<Unit>& OnBeforeSaving() const override { return saving; }
    void SaveAll() override { saving.OnNext(); }
    IPromise<> SaveForGood() override {
      SaveAll();
      return Promise::Resolve();
    }
    void Suspend() override {}
    void Resume() override {}
    Subject<Unit> saving;
  };

  DateTime _now = DateTime::Parse("2026-03-01T09:00:00Z");
  Scheduler _scheduler{[this] { return _now; }};
  ReactiveDispatcher _dispatcher;
  Notes _log;
  GameSavegame _savegame = NewSavegame(_now, "1", "1");
  Context _root{"GameRoot"};
  std::unique_ptr<Context> _player, _game;
};

}  // namespace varnholt
