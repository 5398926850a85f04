#include "game/Game.h"

#include "base/app/SubContextFactory.h"
#include "base/json/JsonPath.h"
#include "base/logging/Logger.h"
#include "base/random/RandomRangeProviderService.h"
#include "engine/storage/PlayerPrefsService.h"
#include "game/balance/BalanceInstaller.h"
#include "game/balance/ImportEntityProvider.h"
#include "game/boosts/BoostsInstaller.h"
#include "game/captains/CaptainsInstaller.h"
#include "game/chests/ChestsInstaller.h"
#include "game/economy/EconomyInstaller.h"
#include "game/fleet/FleetInstaller.h"
#include "game/hud/HudInstaller.h"
#include "game/island/IslandInstaller.h"
#include "game/messages/MessagesInstaller.h"
#include "game/panels/PanelFrameworkInstaller.h"
#include "game/rewards/RewardsInstaller.h"
#include "game/savegame/SavegameInstaller.h"
#include "game/savegame/SavegameStorageModel.h"
#include "game/settings/LanguageMemory.h"
#include "game/settings/SettingsInstaller.h"
#include "game/ships/ShipsInstaller.h"
#include "game/shipyard/ShipyardInstaller.h"
#include "game/shell/AudioService.h"
#include "game/shell/SessionService.h"
#include "game/shell/TimeService.h"
#include "game/tutorial/TutorialInstaller.h"

namespace varnholt {
namespace {

constexpr const char* kTypeface = "/usr/share/fonts/truetype/quicksand/Quicksand-Bold.ttf";

}  // namespace

Game::Game(Engine& engine, Hardware& hardware, const Assets& assets, const Atlas& pictures)
    : _engine(engine),
      _letters(kTypeface, pictures),
      _texts(assets.Folder("texts")),
      _styles(assets.Folder("views") / "styles.xml"),
      _toolkit{_letters,         _styles,           _texts,       engine.tweens, engine.events,
               engine.scheduler, engine.dispatcher, engine.stage, hardware.audio},
      _views(assets.Folder("views"), _toolkit) {
  _views.CheckAll();
  _root.Instance<Scheduler>(engine.scheduler);
  _root.Instance<IDispatcher>(engine.dispatcher);
  _root.Instance<Stage>(engine.stage);
  _root.Instance<Tweens>(engine.tweens);
  _root.Instance<ViewLoader>(_views);
  _root.Instance<Texts>(_texts);
  _root.Single<ImportEntityProvider>(assets.Folder("tables"));
  _root.Instance<AudioPlayer>(hardware.audio);
  _root.Instance<AddressOpener>(hardware.addresses);
  _root.Instance<PreferenceStore>(hardware.preferences);
  _root.Single<Logger>().As<IMVPLogger>();
  _root.Single<PlayerPrefsService>().As<IPlayerPrefs>();
  _root.Single<AudioService>();
  _root.Single<LanguageMemory>();
  _root.Single<SavegameStore>(hardware.data);
  _root.Single<TimeService>();
  _root.Single<SessionService>();
  if (hardware.seed)
    _root.Single<RandomRangeProviderService>(hardware.seed);
  else
    _root.Single<RandomRangeProviderService>();
  _root.Single<SceneManagementService>();
  InstallBalance(_root);
  InstallMessages(_root);
  InstallFleet(_root);

  _root.Start();
  _root.Get<SceneManagementService>().OnReload().Subscribe(_root.Lifetime(), [this] { Reload(); });
  StartSavegame();
}

Game::~Game() {
  EndSavegame();
  _root.End();
}

void Game::StartSavegame() {
  _savegame = std::make_unique<Context>("Savegame", &_root);
  _game = std::make_unique<Context>("Game", _savegame.get());
  BindDisposers(*_game);
  InstallSavegame(*_savegame);
  InstallBoosts(*_savegame);
  InstallCaptains(*_savegame);
  InstallRewards(*_savegame);
  InstallPanelFramework(*_game);
  InstallShips(*_game);
  InstallFleet(*_savegame, *_game);
  InstallIsland(*_game);
  InstallTutorial(*_savegame, *_game);
  InstallShipyard(*_savegame, *_game);
  InstallChests(*_savegame, *_game);
  InstallFleetViews(*_game);
  InstallEconomy(*_savegame);
  InstallEconomyViews(*_game);
  InstallHud(*_game);
  InstallSettings(*_game);

  auto& sessions = _root.Get<SessionService>();
  auto& savegame = _savegame->Get<GameSavegame>();
  sessions.SetSavegame(_savegame->Lifetime(), savegame.Id, savegame.Data.SessionSavegame);
  _savegame->Start();
  _game->Start();
  sessions.OnGameSceneStartEvent();
}

void Game::Reload() {
  const GameSavegame before = _savegame->Get<GameSavegame>();
  EndSavegame();
  try {
    StartSavegame();
  } catch (const std::exception& error) {
    // A savegame that can be read but not played would lock the player out at every start from now on.
    _root.Get<IMVPLogger>().Error("[Savegame] {0}", std::string(error.what()));
    EndSavegame();
    auto& store = _root.Get<SavegameStore>();
    store.Save(before);
    store.SaveBackup(before);
    StartSavegame();
  }
}

void Game::EndSavegame() {
  Context::Drop(std::move(_game));
  Context::Drop(std::move(_savegame));
}

bool Game::ReplaceSavegame(const std::string& text) {
  return _savegame->Get<SavegameStorageModel>().ReplaceLocal(text);
}

std::string Game::SavegameValue(const std::string& path) {
  return ValueAt(ToJson(_savegame->Get<GameSavegame>()), path);
}

void Game::ShowAlone(const std::string& view) {
  for (Canvas* canvas : _engine.stage.Canvases()) canvas->Root().SetVisible(false);
  _views.LoadSample(view, _engine.stage.AddCanvas("Alone", SortingLayer::Overlay).Root());
}

void Game::DrawFor(float pixelsPerUnit) {
  _letters.page.SetPixelsPerUnit(pixelsPerUnit);
  // A full page of letters begins anew, and what was drawn with the old one must be drawn again.
  for (std::int32_t epoch = -1; epoch != _letters.page.Epoch();) {
    epoch = _letters.page.Epoch();
    if (_drawnEpoch != epoch) _engine.stage.DrawAnew();
    _drawnEpoch = epoch;
    for (Canvas* canvas : _engine.stage.Canvases()) canvas->Drawn();
  }
}

}  // namespace varnholt
