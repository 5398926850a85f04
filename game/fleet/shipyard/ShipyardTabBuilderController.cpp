#include "game/fleet/shipyard/ShipyardTabBuilderController.h"

namespace varnholt {

void ShipyardTabBuilderController::Setup(ShipyardPanelView& panel) {
  _panel = &panel;
  for (const auto& model : _shipPlans.ShipItemModels()) {
    auto view = std::make_unique<ShipyardShipItemView>(_loader, panel.Cards());
    auto controller = _makeShipPlan(*view, *model);
    _cards.emplace(model->ShipType(), Card{std::move(view), std::move(controller), model->ShipSizeType()});
  }
}

void ShipyardTabBuilderController::DisplayShipsOfSize(SizeType size) {
  for (const auto& [type, card] : _cards) card.view->SetVisible(card.size == size);
}

void ShipyardTabBuilderController::HideShips() {
  for (const auto& [type, card] : _cards) card.view->SetVisible(false);
}

void ShipyardTabBuilderController::ScrollToShip(std::int32_t shipType) {
  const auto card = _cards.find(shipType);
  if (card == _cards.end()) return;
  // When the list has been laid out.
  _scrolling.Set(
      _time.NextFrame(_life, [this, view = card->second.view.get()] { _panel->ScrollTo(view->Root()); }));
}

}  // namespace varnholt
