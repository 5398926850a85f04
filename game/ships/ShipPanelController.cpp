#include "game/ships/ShipPanelController.h"

#include <algorithm>
#include <cmath>
#include <fmt/format.h>

#include "base/reactive/Merge.h"
#include "base/text/NumberFormatter.h"
#include "base/text/StringExtensions.h"
#include "base/text/TimeFormatter.h"
#include "engine/audio/AudioPlayer.h"
#include "game/texts/UpdateOnCurrentLanguage.h"

namespace varnholt {
namespace {

constexpr Color kTooDear = Color::Rgb(0xFF7B66);  // a red that can be read on grey

std::string Minified(double value) { return NumberFormatter::MinifyFormat(value); }
std::string Percent(double value) { return fmt::format("{}%", std::llround(value)); }
std::string Seconds(double value) { return fmt::format("{:.3g}s", value); }

// Nothing is said of what does not grow.
template <class F>
void Set(ShipStatsView& view, double current, double increase, F text) {
  view.SetValue(text(current), increase > 0 ? text(increase) : "");
}

std::string Duration(double seconds) {
  return NonBreaking(TimeFormatter::ConvertTimeToString(seconds, 2, TimeFormatter::d, TimeFormatter::s));
}

}  // namespace

ShipPanelController::ShipPanelController(IDisposer& life, const Lazy<ShipPanelView>& view,
                                         const PanelFramework& framework, const Surroundings& around,
                                         ShipAutomationController& automation)
    : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
      _panels(framework.Panels),
      _around(around),
      _automation(automation),
      _shown(life) {}

void ShipPanelController::Initialize() {
  _around.Requests.ShipPanelTrigger().Subscribe(_life, [this](const ShipPanelModel::Request& request) {
    if (ShipModel* ship = _around.Ships.GetShipModel(request.ShipId)) Show(*ship, request.ShipyardType);
  });
  ForPanel<ShipPanelView>(_panels.PanelClosed()).Subscribe(_life, [this] {
    _shown.Reset();
    _around.Highlight.HighlightNone();
  });
}

void ShipPanelController::InitializeView() {
  _around.Camera.AddRestrictArea(View().Place("PanelRoot"));
  View().SetSailingStatsVisible(true);
  View().SetBattlesUnlocked(false);
  View().Button("SailingStatsButton").OnClickAsObservable().Subscribe(_life, [this] {
    View().SetSailingStatsVisible(true);
  });
  const IButton& battle = View().Button("BattleStatsButton");
  battle.OnClickAsObservable().Subscribe(_life, [this] { View().SetSailingStatsVisible(false); });
  battle.OnClickNonInteractableAsObservable().Subscribe(
      _life, [this] { _around.Banner.ShowBanner(_around.Texts.Get("ComingSoon")); });
}

void ShipPanelController::Show(ShipModel& ship, ShipyardType type) {
  _shown.Reset();
  ShipPanelView& view = View();
  const bool inInventory = type == ShipyardType::Inventory;
  view.SetIsInventory(inInventory);
  view.SetTitle(_around.Data.GetName(ship.ShipType()));
  view.Ship.SetShipSpriteVisual(_around.Sprites.GetShipVisual(ship.ShipType()));

  const IButton& upgrade = view.Button("UpgradeButton");
  // Held, it buys level after level.
  Merge(upgrade.OnClickAsObservable(), upgrade.OnDownRampedAsObservable()).Subscribe(_shown, [&ship] {
    if (ship.Level.CanUpgrade().Value()) ship.Level.BuyUpgrade();
  });
  upgrade.OnClickNonInteractableAsObservable().Subscribe(_shown, [&view] { view.ShakeCost(); });
  ship.Level.CanUpgrade().Subscribe(_shown, [this, &ship](bool can) {
    View().SetCanUpgrade(can);
    ShowCost(ship);
  });
  UpdateOnCurrentLanguage(ship.Level.Level(), _around.Texts).Subscribe(_shown, [this, &ship] {
    ShowLevel(ship);
  });
  ship.Level.Level().Skip(1).Subscribe(_shown, [this, &view](std::int32_t level) {
    _around.Audio.PlaySfx("upgrade");
    view.Punch();
    if (level % ShipDress::kLevels == 0) view.Celebrate();
  });
  if (inInventory)
    ShowInInventory(ship);
  else
    ShowOnMap(ship);
  Open();
}

void ShipPanelController::ShowOnMap(ShipModel& ship) {
  ShipPanelView& view = View();
  _around.Highlight.ShouldHighlightShip(ship.Id());
  LookAt(ship);
  view.Button("PreviousButton").OnClickAsObservable().Subscribe(_shown, [this, &ship] {
    GoToDock(-1, ship);
  });
  view.Button("NextButton").OnClickAsObservable().Subscribe(_shown, [this, &ship] { GoToDock(1, ship); });
  _around.Ships.ShipModels().ObserveCountChanged(true).Subscribe(
      _shown, [&view](std::int32_t count) { view.Place("NavigationContainer").SetVisible(count > 1); });
  Merge(ship.Level.Level().AsUnit(), ship.Route.RemainingSeconds().AsUnit()).Subscribe(_shown, [this, &ship] {
    ShowTime(ship);
  });
  _automation.Show(_shown, ship, view);
  _around.Shipyard.InventoryUnlocked().Subscribe(
      _shown, [&view](bool unlocked) { view.SetMoveToInventoryVisible(unlocked); });
  view.Button("MoveToInventory").OnClickAsObservable().Subscribe(_shown, [this, &ship] {
    _around.Confirmation.ShowConfirmationPanel(_around.Texts.Get("MoveShipToShipyard"),
                                               _around.Texts.Get("Yes"),
                                               [this, &ship] { MoveToInventory(ship); });
  });
}

void ShipPanelController::ShowInInventory(ShipModel& ship) {
  ShipPanelView& view = View();
  view.Place("NavigationContainer").SetVisible(false);
  ship.Level.Level().Subscribe(_shown, [this, &ship] { ShowTime(ship); });
  const std::vector<SizeType>& free = _around.FreeDocks.CurrentAvailableDocksTypes().Value();
  const SizeType size = _around.Data.GetShipSizeType(ship.ShipType());
  view.SetCanMoveToDock(std::ranges::count(free, size) > 0);
  const IButton& toDock = view.Button("MoveToDock");
  toDock.OnClickNonInteractableAsObservable().Subscribe(_shown, [this, size] {
    const std::string dock = _around.Texts.Get(DocksData::GetDockNameLocaKey(size));
    _around.Banner.ShowBanner(_around.Texts.NoFreeSizeDockAvailable(dock));
  });
  toDock.OnClickAsObservable().Subscribe(_shown, [this, &ship] { MoveToDock(ship); });
  view.Button("SellShip").OnClickAsObservable().Subscribe(_shown, [this, &ship] {
    const std::int32_t parts = _around.Data.GetBuyCost(ship.ShipType());
    _around.Confirmation.ShowConfirmationPanel(
        _around.Texts.ShipSellingConfirmationDescription(Minified(parts)), _around.Texts.Get("Sell"),
        [this, &ship] {
          ship.Sell();
          Close();
        });
  });
}

void ShipPanelController::ShowTime(const ShipModel& ship) {
  const double total = ship.Route.SailTime(), left = ship.Route.RemainingSeconds().Value();
  const bool sails = left > 0 && ship.Location().Value() == ShipLocation::Sailing;
  View().SetRemainingTime(sails ? Duration(left) + " / " + Duration(total) : Duration(total));
}

void ShipPanelController::ShowLevel(const ShipModel& ship) {
  ShipPanelView& view = View();
  const ShipStatsModel& stats = ship.Stats;
  const ShipLevelModel& level = ship.Level;
  const auto perSecond = [this](double value) { return _around.Texts.PerSecond(value); };
  Set(view.Speed, stats.CurrentSpeed(), stats.SpeedIncrease(), Percent);
  Set(view.Capacity, stats.CurrentCapacity(), stats.CapacityIncrease(), Minified);
  view.Production.SetValue(perSecond(stats.LootPerSecond()),
                           stats.LootPerSecondIncrease() > 0 ? Minified(stats.LootPerSecondIncrease()) : "");
  Set(view.Health, stats.CurrentHealth(), stats.HealthIncrease(), Minified);
  Set(view.Attack, stats.CurrentAttack(), stats.AttackIncrease(), Minified);
  Set(view.Damage, stats.CurrentDamage(), stats.DamageIncrease(), perSecond);
  Set(view.Reload, stats.CurrentReload(), stats.ReloadIncrease(), Seconds);

  const std::int32_t now = level.Level().Value();
  view.Ship.SetLevel(now);
  view.SetProgressBar(level.LevelProgress(), level.IsMaxLevel() ? _around.Texts.Level(now)
                                                                : _around.Texts.ShipLevelMilestoneProgress(
                                                                      now, level.NextMilestone()));
  ShowCost(ship);
}

void ShipPanelController::ShowCost(const ShipModel& ship) {
  const ShipLevelModel& level = ship.Level;
  const std::string cost = LocalizationKeys::Cash(level.UpgradeCost());
  View().SetUpgradeCost(level.IsMaxLevel()           ? _around.Texts.Get("MaxUpgrade")
                        : level.CanUpgrade().Value() ? cost
                                                     : Colorize(cost, kTooDear));
}

void ShipPanelController::GoToDock(int direction, const ShipModel& ship) {
  std::vector<std::string> docked;
  for (const auto& dock : _around.Docks.DocksPool())
    if (!dock->IsFree()) docked.push_back(dock->DockedShipId().Value());
  const auto count = static_cast<std::ptrdiff_t>(docked.size());
  if (count == 0) return;
  const auto here = std::ranges::find(docked, ship.Id()) - docked.begin();
  const std::string& next = docked[static_cast<std::size_t>((here + direction + count) % count)];
  _around.Requests.OpenPanelFor(next, ShipyardType::Construction);
}

void ShipPanelController::MoveToInventory(ShipModel& ship) {
  ship.ToInventory();
  _around.BottomHud.AnimateShipyardButton();
  _around.Banner.ShowBanner(_around.Texts.Get("ShipMovedToShipyard"));
  Close();
}

void ShipPanelController::LookAt(const ShipModel& ship) {
  const auto dock = static_cast<std::size_t>(_around.Docks.GetDockIndex(ship.Id()));
  _around.Camera.SetFocusTransform(nullptr);  // the player may have looked elsewhere since
  _around.Camera.SetFocusTransform(&_around.Island.DocksViews().at(dock).Root());
}

void ShipPanelController::MoveToDock(ShipModel& ship) {
  ship.ToDock();
  _panels.CloseAllPanels();
  LookAt(ship);
}

}  // namespace varnholt
