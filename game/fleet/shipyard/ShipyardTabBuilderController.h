#pragma once
#include <map>
#include <memory>

#include "engine/views/ViewLoader.h"
#include "game/fleet/shipyard/ShipyardPanelView.h"
#include "game/fleet/shipyard/ShipyardShipController.h"
#include "game/fleet/shipyard/ShipyardShipModelPool.h"

namespace varnholt {

// What can be built: a card for each type of ship, made once, in the order in which their plans come.
class ShipyardTabBuilderController {
 public:
  ShipyardTabBuilderController(const ShipyardShipModelPool& ships,
                               const ShipyardShipController::Factory& makeCard, const ViewLoader& loader,
                               Scheduler& scheduler, IDisposer& life)
      : _ships(ships), _makeCard(makeCard), _loader(loader), _scheduler(scheduler), _life(life) {}

  void Setup(ShipyardPanelView& panel);
  void DisplayShipsOfSize(SizeType size);
  void HideShips();
  void ScrollToShip(std::int32_t shipType);  // 0: none

 private:
  struct Card {
    std::unique_ptr<ShipyardShipItemView> view;
    std::shared_ptr<ShipyardShipController> controller;
    SizeType size;
  };
  const ShipyardShipModelPool& _ships;
  const ShipyardShipController::Factory& _makeCard;
  const ViewLoader& _loader;
  Scheduler& _scheduler;
  IDisposer& _life;
  ShipyardPanelView* _panel = nullptr;
  std::map<std::int32_t, Card> _cards;  // by their types
  SerialDisposable _scrolling;
};

}  // namespace varnholt
