#pragma once
#include <memory>
#include <optional>
#include <vector>

#include "engine/views/ViewLoader.h"
#include "game/balance/SagaBattlesData.h"
#include "game/fleet/ShipModelPool.h"
#include "game/fleet/shipyard/InventoryShipController.h"
#include "game/fleet/shipyard/ShipyardPanelView.h"
#include "game/fleet/shipyard/ShipyardTutorialModel.h"

namespace varnholt {

// The ships that wait for a dock, the best ones first. It follows them as they come and go.
class ShipyardTabInventoryController {
 public:
  ShipyardTabInventoryController(IDisposer& life, const ShipModelPool& ships,
                                 const ShipyardTutorialModel& shipyardGuide, const ShipsData& shipTable,
                                 const SagaBattlesData& sagaTable, const ShipyardTexts& texts,
                                 const InventoryShipController::Factory& makeStoredShip,
                                 const ViewLoader& loader, Scheduler& time)
      : _ships(ships),
        _shipyardGuide(shipyardGuide),
        _shipTable(shipTable),
        _sagaTable(sagaTable),
        _texts(texts),
        _makeStoredShip(makeStoredShip),
        _loader(loader),
        _time(time),
        _shown(life) {}

  void Setup(ShipyardPanelView& panel) { _panel = &panel; }
  void DisplayShipsOfSize(SizeType size);
  void HideShips();

 private:
  struct Card {
    ShipModelPool::Ship ship;  // she may be sold while her card can still be seen
    std::unique_ptr<InventoryShipItemView> view;
    std::shared_ptr<InventoryShipController> controller;
  };
  std::vector<ShipModelPool::Ship> Waiting(SizeType size) const;

  const ShipModelPool& _ships;
  const ShipyardTutorialModel& _shipyardGuide;
  const ShipsData& _shipTable;
  const SagaBattlesData& _sagaTable;
  const ShipyardTexts& _texts;
  const InventoryShipController::Factory& _makeStoredShip;
  const ViewLoader& _loader;
  Scheduler& _time;
  CustomLifecycle _shown;
  ShipyardPanelView* _panel = nullptr;
  std::vector<Card> _cards;
};

}  // namespace varnholt
