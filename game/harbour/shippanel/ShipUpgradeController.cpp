#include "game/harbour/shippanel/ShipUpgradeController.h"

#include <cmath>
#include <fmt/format.h>

#include "base/reactive/Merge.h"
#include "base/text/StringExtensions.h"
#include "game/screen/texts/UpdateOnCurrentLanguage.h"

namespace varnholt {
namespace {

std::string Percent(double value) { return fmt::format("{}%", std::llround(value)); }

// Nothing is said of what does not grow.
template <class F>
void Set(ShipStatsView& view, double current, double increase, F text) {
  view.SetValue(text(current), increase > 0 ? text(increase) : "");
}

std::string Duration(double seconds) { return NonBreaking(ShipPanelTexts::SailTime(seconds)); }

void ShowTime(const ShipModel& ship, ShipPanelView& view) {
  const double total = ship.Route.SailTime(), left = ship.Route.RemainingSeconds().Value();
  const bool sails = left > 0 && ship.Location().Value() == ShipLocation::Sailing;
  view.SetRemainingTime(sails ? Duration(left) + " / " + Duration(total) : Duration(total));
}

}  // namespace

void ShipUpgradeController::Show(IDisposer& shown, ShipModel& ship, ShipPanelView& view) {
  const IButton& upgrade = view.Button("UpgradeButton");
  // Held, it buys level after level.
  Merge(upgrade.OnClickAsObservable(), upgrade.OnDownRampedAsObservable()).Subscribe(shown, [&ship] {
    if (ship.Level.CanUpgrade().Value()) ship.Level.BuyUpgrade();
  });
  upgrade.OnClickNonInteractableAsObservable().Subscribe(shown, [this, &ship, &view] {
    view.ShakeCost();
    if (!ship.Level.IsMaxLevel()) _banners.ShowBanner(_texts.Get("NotEnoughGold"));
  });
  ship.Level.CanUpgrade().Subscribe(shown, [this, &ship, &view](bool can) {
    view.SetCanUpgrade(can);
    ShowCost(ship.Level, view);
  });
  UpdateOnCurrentLanguage(ship.Level.Level(), _texts).Subscribe(shown, [this, &ship, &view] {
    ShowLevel(ship, view);
  });
  ship.Level.Level().Skip(1).Subscribe(shown, [this, &view](std::int32_t level) {
    _audio.PlaySfx("upgrade");
    view.Punch();
    if (level % ShipDress::kLevels == 0) view.Celebrate();
  });
  ship.Route.RemainingSeconds().Subscribe(shown, [&ship, &view] { ShowTime(ship, view); });
}

void ShipUpgradeController::ShowLevel(const ShipModel& ship, ShipPanelView& view) const {
  const ShipStatsModel& stats = ship.Stats;
  // There is room to say "per second" once.
  const auto setPerSecond = [this](ShipStatsView& view, double current, double increase) {
    view.SetValue(_texts.PerSecond(current), increase > 0 ? ShipPanelTexts::Stat(increase) : "");
  };
  const auto seconds = [this](double value) { return _texts.Seconds(value); };
  Set(view.Speed, stats.CurrentSpeed(), stats.SpeedIncrease(), Percent);
  Set(view.Capacity, stats.CurrentCapacity(), stats.CapacityIncrease(), &ShipPanelTexts::Stat);
  setPerSecond(view.Production, stats.LootPerSecond(), stats.LootPerSecondIncrease());
  Set(view.Health, stats.CurrentHealth(), stats.HealthIncrease(), &ShipPanelTexts::Stat);
  Set(view.Attack, stats.CurrentAttack(), stats.AttackIncrease(), &ShipPanelTexts::Stat);
  setPerSecond(view.Damage, stats.CurrentDamage(), stats.DamageIncrease());
  Set(view.Reload, stats.CurrentReload(), stats.ReloadIncrease(), seconds);

  const std::int32_t now = ship.Level.Level().Value(), next = ship.Level.NextMilestone();
  view.Ship.SetLevel(now);
  const bool isLast = ship.Level.IsMaxLevel();
  view.SetProgressBar(ship.Level.LevelProgress(),
                      isLast ? _texts.Level(now) : _texts.ShipLevelMilestoneProgress(now, next), !isLast);
  ShowTime(ship, view);
  ShowCost(ship.Level, view);
}

void ShipUpgradeController::ShowCost(const ShipLevelModel& level, ShipPanelView& view) const {
  view.SetUpgradeCost(level.IsMaxLevel()
                          ? _texts.Get("MaxUpgrade")
                          : ShipPanelTexts::CashCost(level.UpgradeCost(), level.CanUpgrade().Value()));
}

}  // namespace varnholt
