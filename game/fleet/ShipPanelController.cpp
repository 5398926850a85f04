/*
 * Binds the first ship to the sign on the island and to the upgrade panel. Initialize wires what
 * must work while the panel is closed: the sign, its ready mark and the unlocking of automation.
 * InitializeView wires the panel's own buttons and texts. Buttons change only the models; the
 * texts follow from the level, automation and language they subscribe to.
 */
#include "game/fleet/ShipPanelController.h"

#include <cmath>
#include <fmt/format.h>

#include "base/reactive/Merge.h"
#include "base/text/NumberFormatter.h"

namespace varnholt {
namespace {

// 1.2K +24, the gain in green
std::string WithGain(const std::string& value, double gain, const std::string& gainText) {
  // At the last level the gain is 0, so the plain value stands alone.
  return gain > 0 ? value + " <size=-7><color=#2A6E1C>+" + gainText + "</color></size>" : value;
}
// Rounds to whole per cent: 112.5 becomes 113%.
std::string Percent(double value) { return fmt::format("{}%", std::llround(value)); }

}  // namespace

void ShipPanelController::Initialize() {
  _island.Upgrade().OnClickAsObservable().Subscribe(_life, [this] {
    Open();
    _camera.SetFocusTransform(nullptr);
    _camera.SetFocusTransform(&_island.DocksViews()[0].Root());
  });
  _ship.Level.CanUpgrade().Subscribe(_life, [this](bool can) { _island.SetUpgradeReady(can); });
  // From this level on the crew knows the way.
  _ship.Level.Level().Skip(1).Subscribe(_life, [this](std::int32_t level) {
    // Compares for equality, so automation comes on once when the level is reached, and later
    // levels don't undo the player's choice. Skip(1) leaves out the level the ship was loaded
    // with, for the same reason.
    if (level == ShipsData::RouteAutomationUnlocksAtLevel) _ship.Ship.IsAutomated().Set(true);
  });
}

void ShipPanelController::InitializeView() {
  _camera.AddRestrictArea(View().Frame());
  View().SetTitle(_data.GetName(_ship.Ship.ShipType()));
  _ship.Level.CanUpgrade().Subscribe(_life, [this](bool can) { View().SetCanUpgrade(can); });
  // Held, the button buys level after level.
  Merge(View().Upgrade().OnClickAsObservable(), View().Upgrade().OnDownRampedAsObservable())
      .Subscribe(_life, [this] {
        // BuyUpgrade throws without enough gold or at the last level, and a held button may still
        // fire after the last purchase it could afford.
        if (_ship.Level.CanUpgrade().Value()) _ship.Level.BuyUpgrade();
      });
  View().RouteAutomation().OnClickAsObservable().Subscribe(
      _life, [this] { _ship.Ship.IsAutomated().Set(!_ship.Ship.IsAutomated().Value()); });
  _ship.Ship.IsAutomated().Subscribe(_life, [this] { ShowAutomation(); });
  _texts.Language().Subscribe(_life, [this] { ShowLevel(); });
  // The first showing comes from the language subscription above, so the current level is skipped.
  _ship.Level.Level().Skip(1).Subscribe(_life, [this] { ShowLevel(); });
}

bool ShipPanelController::AutomationUnlocked() const {
  return _ship.Level.Level().Value() >= ShipsData::RouteAutomationUnlocksAtLevel;
}

void ShipPanelController::ShowLevel() {
  using Number = NumberFormatter;
  const ShipStatsModel& stats = _ship.Stats;
  const ShipLevelModel& level = _ship.Level;
  View().SetSpeed(
      WithGain(Percent(stats.CurrentSpeed()), stats.SpeedIncrease(), Percent(stats.SpeedIncrease())));
  View().SetCapacity(WithGain(Number::MinifyFormat(stats.CurrentCapacity()), stats.CapacityIncrease(),
                              Number::MinifyFormat(stats.CapacityIncrease())));
  View().SetProduction(WithGain(Number::MinifyFormat(stats.LootPerSecond()) + "/s",
                                stats.LootPerSecondIncrease(),
                                Number::MinifyFormat(stats.LootPerSecondIncrease())));
  const std::int32_t now = level.Level().Value(), next = level.NextMilestone();
  // After the last milestone next is 0: the bar is full and the text names the level alone.
  View().SetProgressBar(level.LevelProgress(),
                        next ? _texts.ShipLevelMilestoneProgress(now, next) : _texts.Level(now), "");
  View().SetUpgradeCost(level.IsMaxLevel()
                            ? _texts.Get("MaxUpgrade")
                            : "<sprite name=\"icon_coin\"> " + Number::MinifyFormat(level.UpgradeCost()));
  // A new level may unlock automation, and a new language changes its label.
  ShowAutomation();
}

void ShipPanelController::ShowAutomation() {
  const char* term = _ship.Ship.IsAutomated().Value() ? "AutoOn" : "Auto";
  View().SetAutomation(
      AutomationUnlocked() ? _texts.Get(term) : _texts.Level(ShipsData::RouteAutomationUnlocksAtLevel),
      AutomationUnlocked());
}

}  // namespace varnholt
