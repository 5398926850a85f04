#include "tools/pace/World.h"

#include "base/app/CheckSubContext.h"
#include "base/logging/Logger.h"
#include "base/random/RandomRangeProviderService.h"
#include "engine/storage/Assets.h"
#include "game/RulesInstaller.h"
#include "game/balance/BalanceInstaller.h"
#include "game/balance/ImportEntityProvider.h"
#include "game/island/locations/UnseenLocations.h"
#include "game/reports/analytics/AnalyticsInstaller.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "game/shell/ApplicationTimePersistence.h"
#include "game/shell/SessionService.h"
#include "game/shell/TimeService.h"
#include "game/shell/savegame/NewSavegame.h"
#include "game/shell/savegame/SavegameInstaller.h"
#include "packages/promises/Promise.h"

namespace varnholt::pace {
namespace {

// Everything is remembered, and nothing written.
struct Memory final : ISavegameScheduler {
  using Interfaces = Serves<ISavegameScheduler>;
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

}  // namespace

World::World(std::uint32_t seed) : _savegame(NewSavegame(_start, "", "")) {
  _root.Instance<Scheduler>(_scheduler);
  _root.Instance<IDispatcher>(_dispatcher);
  _root.Single<Logger>().As<IMVPLogger>();
  _root.Single<TimeService>();
  _root.Single<SessionService>();
  _root.Single<RandomRangeProviderService>(seed);
  _root.Single<ImportEntityProvider>(Assets().Folder("tables"));
  _root.Single<Texts>(Assets().Folder("texts"));
  _root.Single<LocalizationKeys>();
  InstallBalance(_root);
  InstallAnalytics(_root);
  _player.Instance(_savegame);
  InstallSections(_player);
  _player.Single<ApplicationTimePersistence>();
  _player.Single<Memory>();
  BindDisposers(_game);
  _game.Single<UnseenLocations>();
  _game.Instance<IBattleScreen>(_screen);
  InstallRules(_player, _game);
  _root.Start();
  _player.Start();
  _game.Start();
}

World::~World() {
  _game.End();
  _player.End();
  _root.End();
}

void World::Frame() {
  _now = _now + TimeSpan::FromMilliseconds(100);
  _scheduler.RunFrame(0.1);
}

void World::SleepUntil(double seconds) {
  _dispatcher.Pause.OnNext(true);
  Get<ISavegameScheduler>().SaveAll();
  _now = std::max(_now, _start + TimeSpan::FromSeconds(seconds));
  _dispatcher.Pause.OnNext(false);
}

}  // namespace varnholt::pace
