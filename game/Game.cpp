#include "game/Game.h"

#include "base/app/SubContextFactory.h"
#include "base/app/TickWith.h"
#include "base/json/JsonPath.h"
#include "base/random/RandomRangeProviderService.h"
#include "game/RulesInstaller.h"
#include "game/accounts/AccountsInstaller.h"
#include "game/adboost/AdBoostInstaller.h"
#include "game/ads/AdsInstaller.h"
#include "game/analytics/AnalyticsInstaller.h"
#include "game/analytics/Diary.h"
#include "game/analytics/EventSdkInstaller.h"
#include "game/balance/BalanceInstaller.h"
#include "game/balance/ImportEntityProvider.h"
#include "game/battlegrounds/BattleGroundsInstaller.h"
#include "game/battlemap/BattleMapInstaller.h"
#include "game/calendar/CalendarInstaller.h"
#include "game/camera/CameraInstaller.h"
#include "game/cashship/CashShipInstaller.h"
#include "game/cheats/CheatConsole.h"
#include "game/cheats/CheatsInstaller.h"
#include "game/chests/ChestsInstaller.h"
#include "game/cloudsave/CloudSaveInstaller.h"
#include "game/cloudsave/CloudSaveUiInstaller.h"
#include "game/consecutiveads/ConsecutiveAdInstaller.h"
#include "game/economy/EconomyInstaller.h"
#include "game/energyad/EnergyAdInstaller.h"
#include "game/harbour/HarbourInstaller.h"
#include "game/hud/HudInstaller.h"
#include "game/idle/IdleInstaller.h"
#include "game/island/IslandInstaller.h"
#include "game/locations/LocationsInstaller.h"
#include "game/logbook/LogbookInstaller.h"
#include "game/loot/LootInstaller.h"
#include "game/messages/MessagesInstaller.h"
#include "game/missions/MissionsInstaller.h"
#include "game/news/NewsInstaller.h"
#include "game/offers/OffersInstaller.h"
#include "game/opinion/OpinionInstaller.h"
#include "game/panels/PanelsInstaller.h"
#include "game/partners/PartnersInstaller.h"
#include "game/privacy/PrivacyInstaller.h"
#include "game/purchases/PurchasesInstaller.h"
#include "game/reminders/RemindersInstaller.h"
#include "game/rewards/RewardsInstaller.h"
#include "game/savegame/SavegameInstaller.h"
#include "game/settings/LanguageMemory.h"
#include "game/settings/SettingsInstaller.h"
#include "game/settings/SettingsNotification.h"
#include "game/shell/BuildKind.h"
#include "game/shell/SavegameStorageModel.h"
#include "game/shell/SceneManagementService.h"
#include "game/shell/ShellInstaller.h"
#include "game/shippanel/ShipPanelInstaller.h"
#include "game/ships/ShipsInstaller.h"
#include "game/shipyard/ShipyardInstaller.h"
#include "game/shop/ShopInstaller.h"
#include "game/tavern/TavernInstaller.h"
#include "game/texts/LocalizationKeys.h"
#include "game/treasures/TreasuresInstaller.h"
#include "game/tutorial/TutorialInstaller.h"
#include "platform/PlatformInstaller.h"

namespace varnholt {
namespace {

constexpr const char* kTypeface = "/usr/share/fonts/truetype/quicksand/Quicksand-Bold.ttf";

}  // namespace

void Game::InstallRoot(Context& root, Engine& engine, Hardware& hardware, const Assets& assets,
                       ViewLoader& views, Texts& texts, void (*installFeatures)(Context&, Context&)) {
  root.Instance<Engine>(engine);
  root.Instance<Hardware>(hardware);
  root.Instance<Scheduler>(engine.scheduler);
  root.Instance<IDispatcher>(engine.dispatcher);
  root.Instance<Stage>(engine.stage);
  root.Instance<Tweens>(engine.tweens);
  root.Instance<EventSystem>(engine.events);
  root.Instance<ViewLoader>(views);
  root.Instance<Texts>(texts);
  root.Single<ImportEntityProvider>(assets.Folder("tables"));
  InstallPlatform(root, hardware);
  InstallShell(root, hardware, installFeatures);
  root.Single<LanguageMemory>();
  root.Single<SettingsNotification>();
  root.Single<LocalizationKeys>();
  if (hardware.seed)
    root.Single<RandomRangeProviderService>(hardware.seed);
  else
    root.Single<RandomRangeProviderService>();
  InstallBalance(root);
  InstallAccounts(root);
  InstallEventSdk(root, hardware);
  InstallAnalytics(root);
  InstallPrivacy(root);
  InstallReviewSheet(root);
  InstallPartners(root);
  InstallAds(root);
  InstallStore(root);
  InstallCloudSave(root);
  InstallConsole(root);
}

void Game::InstallFeatures(Context& savegame, Context& game) {
  BindDisposers(game);
  InstallSavegame(savegame);
  InstallRules(savegame, game);
  InstallCloudSaveStatus(game);

  // What the player sees of it
  InstallPanels(game);
  InstallMessageViews(game);
  InstallAdViews(game);
  InstallSavegameViews(game);
  InstallRewardViews(game);
  InstallIsland(game);
  InstallTutorialViews(game);
  InstallCamera(game);
  InstallLocations(game);
  InstallBattleGrounds(game);
  InstallBattleGroundsPanels(game);
  InstallShips(game);
  InstallTavern(game);
  InstallShipPanel(game);
  InstallHarbour(game);
  InstallShipyardViews(game);
  InstallChestViews(game);
  InstallEconomyViews(game);
  InstallIdleViews(game);
  InstallBattleMap(game);  // a captain for free comes before what is sold
  InstallShopViews(game);
  InstallOfferViews(game);
  InstallConsecutiveAds(game);
  InstallAdBoostViews(game);
  InstallEnergyAd(game);
  InstallCashShip(game);
  InstallLootViews(game);
  InstallTreasureViews(game);
  InstallOpinion(game);
  InstallNews(game);
  InstallReminders(game);
  InstallCalendarViews(game);
  InstallMissionViews(game);
  InstallHud(game);
  InstallLogbook(game);
  InstallCloudSaveUi(game);
  InstallSettings(game);
  InstallPrivacyViews(game);
  InstallPartnerEvents(game);
  InstallPurchaseGrants(game);

  InstallCheats(game);
}

Game::Game(Engine& engine, Hardware& hardware, const Assets& assets, const Atlas& pictures)
    : _engine(engine),
      _letters(kTypeface, pictures),
      _texts(assets.Folder("texts")),
      _styles(assets.Folder("views") / "styles.xml"),
      _toolkit{_letters,         _styles,           _texts,       engine.tweens, engine.events,
               engine.scheduler, engine.dispatcher, engine.stage, hardware.audio},
      _views(assets.Folder("views"), _toolkit) {
  _views.CheckAll();
  InstallRoot(_root, engine, hardware, assets, _views, _texts);
  _root.Start();
  TickWith(engine.dispatcher, _root);
}

Game::~Game() {
  Scenes().EndSavegame();
  _root.End();
}

bool Game::ReplaceSavegame(const std::string& text) {
  return Scenes().Savegame().Get<SavegameStorageModel>().ReplaceLocal(text);
}

std::string Game::SavegameValue(const std::string& path) {
  return ValueAt(ToJson(Scenes().Savegame().Get<GameSavegame>()), path);
}

void Game::ShowAlone(const std::string& view) {
  Scenes().Savegame();  // or the island would come up over it
  for (Canvas* canvas : _engine.stage.Canvases()) canvas->Root().SetVisible(false);
  _views.LoadSample(view, _engine.stage.AddCanvas("Alone", SortingLayer::Overlay).Root());
}

std::string Game::Cheat(const std::string& option, const std::string& value) {
  if (!_root.Get<BuildKind>().IsDebug) throw std::logic_error("only the testers' program can do that");
  const CheatOption& found = _root.Get<CheatConsole>().Find(option);
  if (value.empty() && found.read) return found.read();
  try {
    found.Set(value);
  } catch (const std::exception& error) {
    throw std::logic_error(error.what());  // it was tried, and once is enough
  }
  return "";
}

std::vector<std::string> Game::TakeDiary() { return _root.Get<Diary>().TakeNew(); }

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
