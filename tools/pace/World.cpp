#include "tools/pace/World.h"

#include "base/app/ISubContextFactory.h"
#include "base/logging/Logger.h"
#include "base/random/RandomRangeProviderService.h"
#include "engine/storage/Assets.h"
#include "game/balance/BalanceInstaller.h"
#include "game/balance/ImportEntityProvider.h"
#include "game/boosts/BoostsInstaller.h"
#include "game/captains/CaptainsInstaller.h"
#include "game/chests/ChestsInstaller.h"
#include "game/economy/EconomyInstaller.h"
#include "game/fleet/FleetInstaller.h"
#include "game/savegame/NewSavegame.h"
#include "game/savegame/SavegameInstaller.h"
#include "game/shell/ApplicationTimePersistence.h"
#include "game/shell/TimeService.h"
#include "game/shipyard/ShipPartExchangeSelectionModel.h"
#include "game/shipyard/ShipPartExchangeUnlockModel.h"
#include "game/shipyard/ShipyardShipModelPool.h"

namespace varnholt::pace {
namespace {

// Everything is remembered, and nothing written.
struct Memory final : ISavegameScheduler {
  using Interfaces = Serves<ISavegameScheduler>;
  const Observable<Unit>& OnBeforeSaving() const override { return saving; }
  void SaveAll() override { saving.OnNext(); }
  void Suspend() override {}
  void Resume() override {}
  Subject<Unit> saving;
};

// What would show a ship.
struct NoViews final : ISubContextFactory {
  using Interfaces = Serves<ISubContextFactory>;
  struct Nothing final : ISubContext {
    IDisposer& Afterwards() override { return afterwards; }
    Disposer afterwards;
  };
  Ref<ISubContext> Make(IDisposer&, const std::string&, const std::function<void(Context&)>&) override {
    return Ref<ISubContext>(new Nothing());
  }
  void InstallerFailed(const std::string&, const Exception&) override {}
};

}  // namespace

World::World(std::uint32_t seed) : _savegame(NewSavegame(_start, "", "")) {
  _root.Instance<Scheduler>(_scheduler);
  _root.Instance<IDispatcher>(_dispatcher);
  _root.Single<Logger>().As<IMVPLogger>();
  _root.Single<TimeService>();
  _root.Single<RandomRangeProviderService>(seed);
  _root.Single<ImportEntityProvider>(Assets().Folder("tables"));
  InstallBalance(_root);
  InstallFleet(_root);
  _player.Instance(_savegame);
  InstallSections(_player);
  _player.Single<ApplicationTimePersistence>();
  _player.Single<Memory>();
  InstallBoosts(_player);
  InstallCaptains(_player);
  _game.Single<NoViews>();
  InstallFleet(_player, _game);
  InstallChests(_player, _game);
  _game.Makes<ShipyardShipModel>();
  _game.Single<ShipyardShipModelPool>();
  _game.Single<ShipPartExchangeSelectionModel>();
  _game.Single<ShipPartExchangeUnlockModel>();
  InstallEconomy(_player);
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
