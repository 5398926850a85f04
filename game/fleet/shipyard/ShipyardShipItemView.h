/*
 * Gives the card's controller named setters over the parts of a loaded scene, so that part names
 * stay in here. It holds no game state and decides nothing: values come in as finished texts, and
 * clicks go out through the buttons.
 */
#pragma once
#include "engine/text/Text.h"
#include "engine/ui/ProgressBar.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/ui/SpriteHighlighter.h"
#include "engine/views/View.h"
#include "game/fleet/ships/ShipVisualUiView.h"

namespace varnholt {

// The card of a type of ship.
class ShipyardShipItemView final : public View {
 public:
  // The base class is constructed first and loads the card, which is why Part can already find the
  // ship here.
  ShipyardShipItemView(const ViewLoader& loader, Node& parent)
      : View(loader, "ShipyardShipItemView", parent), Ship(Part("Ship")) {}

  void SetShipName(const std::string& text) { Part<Text>("ShipName").SetText(text); }
  void SetCapacityValue(const std::string& text) { Part<Text>("CapacityValue/Value").SetText(text); }
  void SetSailTimeValue(const std::string& text) { Part<Text>("SailTimeValue/Value").SetText(text); }
  void SetProductionValue(const std::string& text) { Part<Text>("ProductionValue/Value").SetText(text); }
  void SetHealthValue(const std::string& text) { Part<Text>("HealthValue/Value").SetText(text); }
  void SetAttackValue(const std::string& text) { Part<Text>("AttackValue/Value").SetText(text); }
  void SetDamageValue(const std::string& text) { Part<Text>("DamageValue/Value").SetText(text); }
  void SetReloadValue(const std::string& text) { Part<Text>("ReloadValue/Value").SetText(text); }
  // Text and bar are set together, so that they can't show different counts; the progress is a
  // fraction, 1 for a full set of parts.
  void SetCards(const std::string& text, float progress) {
    Part<Text>("CardsValue").SetText(text);
    Part<ProgressBar>("CardsProgress").SetValue(progress);
  }
  // Three things change at once: the ship's picture, the parts for a locked card and those for an
  // unlocked one.
  void SetLocked(bool locked) {
    Ship.SetLocked(locked);
    Part("ShowWhenLocked").SetVisible(locked);
    Part("HideWhenLocked").SetVisible(!locked);
  }
  void SetLockedRequirement(const std::string& text) { Part<Text>("LockedRequirement").SetText(text); }

  // Handed out read-only: callers can listen for clicks, but whether it can be pressed is changed
  // through SetCanBuy.
  const IReadOnlyButton& BuyButton() const { return Part<ReactiveButton>("BuyButton"); }
  void SetCanBuy(bool can) {
    Part<ReactiveButton>("BuyButton").SetInteractable(can);
    // The highlight follows the same flag, so the button shines only while it can be pressed.
    Part<SpriteHighlighter>("BuyButton/Ready").TurnShinnyOn(can);
  }
  const IReadOnlyButton& ExchangeButton() const { return Part<ReactiveButton>("ExchangeButton"); }
  void SetCanExchange(bool can) { Part<ReactiveButton>("ExchangeButton").SetInteractable(can); }
  // Lies under the buy button, so the arrow moves and hides along with it.
  Node& ArrowPlace() const { return Part("BuyButton/Arrow"); }

  // Public because the controller sets its sprite directly.
  ShipVisualUiView Ship;
};

}  // namespace varnholt
