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
                                 const ShipyardTutorialModel& guide, const ShipsData& data,
                                 const SagaBattlesData& saga, const ShipyardTexts& texts,
                                 const InventoryShipController::Factory& makeCard, const ViewLoader& loader,
                                 Scheduler& scheduler)
      : _ships(ships),
        _guide(guide),
        _data(data),
        _saga(saga),
        _texts(texts),
        _makeCard(makeCard),
        _loader(loader),
        _scheduler(scheduler),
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
  const ShipyardTutorialModel& _guide;
  const ShipsData& _data;
  const SagaBattlesData& _saga;
  const ShipyardTexts& _texts;
  const InventoryShipController::Factory& _makeCard;
  const ViewLoader& _loader;
  Scheduler& _scheduler;
  CustomLifecycle _shown;
  ShipyardPanelView* _panel = nullptr;
  std::vector<Card> _cards;
};

}  // namespace varnholt
