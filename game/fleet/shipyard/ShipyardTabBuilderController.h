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
  ShipyardTabBuilderController(const ShipyardShipModelPool& shipPlans,
                               const ShipyardShipController::Factory& makeShipPlan, const ViewLoader& loader,
                               Scheduler& time, IDisposer& life)
      : _shipPlans(shipPlans), _makeShipPlan(makeShipPlan), _loader(loader), _time(time), _life(life) {}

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
  const ShipyardShipModelPool& _shipPlans;
  const ShipyardShipController::Factory& _makeShipPlan;
  const ViewLoader& _loader;
  Scheduler& _time;
  IDisposer& _life;
  ShipyardPanelView* _panel = nullptr;
  std::map<std::int32_t, Card> _cards;  // by their types
  SerialDisposable _scrolling;
};

}  // namespace varnholt
