#pragma once
#include "base/container/Factory.h"
#include "game/balance/DockConfig.h"
#include "game/fleet/ShipModelPool.h"
#include "game/fleet/docks/DocksModelPool.h"
#include "game/fleet/ships/ShipPanelModel.h"
#include "game/fleet/shipyard/AvailableShipsModel.h"
#include "game/fleet/shipyard/ShipyardModel.h"
#include "game/fleet/shipyard/ShipyardPanelTrigger.h"
#include "game/videos/ads/IAdService.h"

namespace varnholt {

// A place for a dock on the island. Those that the player has not bought yet wait for their turn.
class DockModel {
 public:
  using Factory = varnholt::Factory<DockModel(std::int32_t index)>;
  struct Surroundings {
    DocksModelPool& Docks;
    const DocksPoolPersistence& OwnDocks;
    const DocksData& DockTable;
    const CashPersistence& Cash;
    const ShipModelPool& Ships;
    const AvailableShipsModel& Available;
    const ShipyardModel& Shipyard;
    const ShipyardPanelTrigger& ShipyardPanel;
    ShipPanelModel& ShipPanel;
    const DockConfig& Config;
    IAdService& Ads;
  };
  DockModel(std::int32_t index, IDisposer& life, const Surroundings& around);

  std::int32_t Index() const { return _index; }
  double GetBuyCost() const { return _around.DockTable.GetBuyCost(_index); }
  SizeType GetSizeType() const {
    return _isBought.Value() ? _around.OwnDocks.GetDockPersistence(_index).DockSize()
                             : _around.DockTable.GetDockType(_index);
  }

  const IReadOnlyReactiveProperty<bool>& IsBought() const { return _isBought; }
  const IReadOnlyReactiveProperty<bool>& IsNextDockToBuy() const { return _isNext; }
  const IReadOnlyReactiveProperty<bool>& CanBuy() const { return _canBuy; }
  bool CanBuyDockWithoutWatchingAds() const {
    return _around.Docks.Count().Value() < _around.Config.ForcedAdStartsOnDockPosition;
  }
  // The id of the ship that lies here; empty when there is none.
  const IReadOnlyReactiveProperty<std::string>& DockedShip() const { return _dockedShip; }
  // A ship is ready to be built for this dock.
  const IReadOnlyReactiveProperty<bool>& NotificationAvailable() const { return _notification; }

  // Buys the dock, shows its ship, or where to build one.
  void DockInteraction();
  const Observable<Unit>& ShowBoughtReward() const { return _bought; }

 private:
  void Buy();

  const std::int32_t _index;
  IDisposer& _life;
  const Surroundings& _around;
  const IReadOnlyReactiveProperty<bool> _isBought, _isNext, _canBuy, _notification;
  ReactiveProperty<std::string> _dockedShip;
  Subject<Unit> _bought;
};

}  // namespace varnholt
