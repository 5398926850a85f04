/*
 * Drives the automation button of the ship panel. Show ties its state, text, clicks and arrow to
 * one ship for as long as `shown` lasts, and Unlocked handles a ship that reaches the level
 * meanwhile. Two tutorial flags outlast the single ship: one lets the celebration run once, the
 * other ends the arrow.
 */
#include "game/harbour/shippanel/ShipAutomationController.h"

namespace varnholt {
namespace {

constexpr std::int32_t kLevel = ShipsData::RouteAutomationUnlocksAtLevel;

}  // namespace

void ShipAutomationController::Show(IDisposer& shown, ShipModel& ship, ShipPanelView& view) {
  // Changes only when the threshold is crossed, not with each level. The first value is the state
  // at the start, which Skip(1) drops below.
  const Observable<bool> unlocked =
      ship.Level.Level().Select([](std::int32_t level) { return level >= kLevel; }).DistinctUntilChanged();
  // The language's value is not used; it takes part so that the label is written again when it
  // changes.
  CombineLatest(ship.IsAutomated(), unlocked, _texts.Language(), [](bool on, bool can, const std::string&) {
    return std::pair(on, can);
  }).Subscribe(shown, [this, &view](const std::pair<bool, bool>& state) {
    const auto [on, can] = state;
    view.SetRouteAutomationState(
        on, can,
        can ? _texts.Get(on ? "AutoOn" : "Auto")
            : _texts.Get("Auto") + "<br>" + AddResize(_texts.AutomationNotUnlocked(kLevel), -8));
  });
  const IButton& button = view.Button("RouteAutomation");
  button.OnClickAsObservable().Subscribe(shown, [&ship] { ship.ToggleIsAutomated(); });
  button.OnClickNonInteractableAsObservable().Subscribe(
      shown, [this] { _banners.ShowBanner(_texts.AutomationNotUnlocked(kLevel)); });

  // Reached while the player looks on.
  unlocked.Skip(1).IfTrue().First().Subscribe(shown, [this, &ship, &view] { Unlocked(ship, view); });
  // A ship shown above the level sets the flag without a reward, so later ships are not celebrated
  // either.
  if (ship.Level.Level().Value() >= kLevel) _tutorial.FirstAutomationUnlocked().Set(true);
  ship.IsAutomated().IfTrue().First().Subscribe(
      shown, [this] { _tutorial.FirstShipAutomationComplete().Set(true); });
  _arrows(view.Place("RouteAutomation/Arrow"),
          CombineLatest(unlocked, ship.IsAutomated(), _tutorial.FirstShipAutomationComplete(),
                        [](bool can, bool on, bool complete) { return can && !on && !complete; }),
          shown);
}

void ShipAutomationController::Unlocked(ShipModel& ship, ShipPanelView& view) {
  // The call is a toggle, so without this check a ship already automated would be switched off.
  if (!ship.IsAutomated().Value()) ship.ToggleIsAutomated();
  if (_tutorial.FirstAutomationUnlocked().Value()) return;
  _tutorial.FirstAutomationUnlocked().Set(true);
  view.LetGoOfUpgrade();  // or it would go on buying behind the reward
  _celebration.ShowOverlay().OnNext({.RewardType = RewardOverlayType::AutomationEnabled,
                                     .HeaderText = _texts.Get("ShipAutomationRewardHeader"),
                                     .DescriptionText = _texts.RouteAutomationRewardDescription(kLevel)});
}

}  // namespace varnholt
