#include "game/Game.h"

#include "base/app/SubContextFactory.h"
#include "base/app/TickWith.h"
#include "base/json/JsonPath.h"
#include "base/random/RandomRangeProviderService.h"
#include "game/BalanceInstaller.h"
#include "game/RulesInstaller.h"
#include "game/balance/ImportEntityProvider.h"
#include "game/battle/battlegrounds/BattleGroundsInstaller.h"
#include "game/battle/battlemap/BattleMapInstaller.h"
#include "game/cheats/CheatConsole.h"
#include "game/cheats/CheatsInstaller.h"
#include "game/daily/calendar/CalendarInstaller.h"
#include "game/daily/logbook/LogbookInstaller.h"
#include "game/daily/missions/MissionsInstaller.h"
#include "game/daily/news/NewsInstaller.h"
#include "game/daily/opinion/OpinionInstaller.h"
#include "game/daily/reminders/RemindersInstaller.h"
#include "game/daily/treasures/TreasuresInstaller.h"
#include "game/economy/EconomyInstaller.h"
#include "game/economy/purchases/PurchasesInstaller.h"
#include "game/fleet/ships/ShipsInstaller.h"
#include "game/fleet/shipyard/ShipyardInstaller.h"
#include "game/fleet/tavern/TavernInstaller.h"
#include "game/harbour/HarbourInstaller.h"
#include "game/harbour/shippanel/ShipPanelInstaller.h"
#include "game/hud/HudInstaller.h"
#include "game/idle/IdleInstaller.h"
#include "game/island/IslandInstaller.h"
#include "game/island/camera/CameraInstaller.h"
#include "game/island/locations/LocationsInstaller.h"
#include "game/player/accounts/AccountsInstaller.h"
#include "game/player/cloudsave/CloudSaveInstaller.h"
#include "game/player/cloudsave/CloudSaveUiInstaller.h"
#include "game/player/privacy/PrivacyInstaller.h"
#include "game/player/settings/LanguageMemory.h"
#include "game/player/settings/SettingsInstaller.h"
#include "game/player/settings/SettingsNotification.h"
#include "game/reports/analytics/AnalyticsInstaller.h"
#include "game/reports/analytics/Diary.h"
#include "game/reports/analytics/EventSdkInstaller.h"
#include "game/reports/partners/PartnersInstaller.h"
#include "game/rewards/RewardsInstaller.h"
#include "game/rewards/chests/ChestsInstaller.h"
#include "game/rewards/loot/LootInstaller.h"
#include "game/screen/messages/MessagesInstaller.h"
#include "game/screen/panels/PanelsInstaller.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "game/screen/tutorial/TutorialInstaller.h"
#include "game/shell/BuildKind.h"
#include "game/shell/SavegameStorageModel.h"
#include "game/shell/SceneManagementService.h"
#include "game/shell/ShellInstaller.h"
#include "game/shell/savegame/SavegameInstaller.h"
#include "game/shop/ShopInstaller.h"
#include "game/shop/offers/OffersInstaller.h"
#include "game/videos/adboost/AdBoostInstaller.h"
#include "game/videos/ads/AdsInstaller.h"
#include "game/videos/cashship/CashShipInstaller.h"
#include "game/videos/consecutiveads/ConsecutiveAdInstaller.h"
#include "game/videos/energyad/EnergyAdInstaller.h"
#include "packages/cloudsave/ICloudSaveSaver.h"
#include "platform/PlatformInstaller.h"

namespace varnholt {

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
  InstallIdleViews(game);
  InstallBattleMap(game);  // before the shop, so that the free captain's bubble hangs above all offers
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
    : _engine(engine), _workshop(assets, pictures, engine, hardware.audio) {
  InstallRoot(_root, engine, hardware, assets, _workshop.views, _workshop.texts);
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

bool Game::IsUploading() { return _root.Get<ICloudSaveSaver>().IsUploading().Value(); }

std::string Game::SavegameValue(const std::string& path) {
  return ValueAt(ToJson(Scenes().Savegame().Get<GameSavegame>()), path);
}

void Game::ShowAlone(const std::string& view) {
  Scenes().Savegame();  // throws until the island is there: it would come up over the view
  for (Canvas* canvas : _engine.stage.Canvases()) canvas->Root().SetVisible(false);
  _workshop.views.LoadSample(view, _engine.stage.AddCanvas("Alone", SortingLayer::Overlay).Root());
}

std::string Game::Cheat(const std::string& option, const std::string& value) {
  if (!_root.Get<BuildKind>().IsDebug) throw std::logic_error("only the testers' program can do that");
  const CheatOption& found = _root.Get<CheatConsole>().Find(option);
  if (value.empty() && found.read) return found.read();
  try {
    found.Set(value);
  } catch (const std::exception& error) {
    throw std::logic_error(error.what());  // after a runtime_error the play script would try again
  }
  return "";
}

std::vector<std::string> Game::TakeDiary() { return _root.Get<Diary>().TakeNew(); }

void Game::DrawFor(float pixelsPerUnit) {
  GlyphPage& letters = _workshop.letters.page;
  letters.SetPixelsPerUnit(pixelsPerUnit);
  // A full page of letters begins anew, and what was drawn with the old one must be drawn again.
  for (std::int32_t epoch = -1; epoch != letters.Epoch();) {
    epoch = letters.Epoch();
    if (_drawnEpoch != epoch) _engine.stage.DrawAnew();
    _drawnEpoch = epoch;
    for (Canvas* canvas : _engine.stage.Canvases()) canvas->Drawn();
  }
}

}  // namespace varnholt
