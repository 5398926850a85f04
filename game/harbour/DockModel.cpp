#include "game/harbour/DockModel.h"

namespace varnholt {

DockModel::DockModel(std::int32_t index, IDisposer& life, DocksModelPool& pool,
                     const DocksPoolPersistence& docks, const DocksData& data, const CashPersistence& cash,
                     const ShipModelPool& ships, const AvailableShipsModel& available,
                     const ShipyardModel& shipyard, const ShipyardPanelTrigger& shipyardPanel,
                     ShipPanelModel& shipPanel)
    : _index(index),
      _pool(pool),
      _docks(docks),
      _data(data),
      _shipyard(shipyard),
      _shipyardPanel(shipyardPanel),
      _shipPanel(shipPanel),
      _isBought(ToProperty(pool.Count().Select([index](std::int32_t count) { return index < count; }), life)),
      _isNext(ToProperty(pool.Count().Select([index](std::int32_t count) { return index == count; }), life)),
      _canBuy(ToProperty(CombineLatest(cash.Amount(), pool.Count(),
                                       [index, cost = GetBuyCost()](double amount, std::int32_t count) {
                                         return index == count && amount >= cost;
                                       }),
                         life)),
      _notification(ToProperty(
          CombineLatest(_isBought, available.DocksWithAvailableShipsToBuy().ObserveCountChanged(true),
                        [index, &available](bool bought, std::int32_t) {
                          return bought && available.DocksWithAvailableShipsToBuy().Contains(index);
                        }),
          life)) {
  _isBought.IfTrue().First().Subscribe(life, [this, &life, &ships] {
    // A ship that is being bought lies in its dock before the fleet knows it.
    CombineLatest(
        _docks.GetDockPersistence(_index).DockedShipId(), ships.ShipModels().ObserveCountChanged(true),
        [&ships](const std::string& id, std::int32_t) { return ships.GetShipModel(id) ? id : std::string(); })
        .Subscribe(life, [this](const std::string& id) { _dockedShip.Set(id); });
  });
}

void DockModel::DockInteraction() {
  if (!_isBought.Value()) {
    if (!_canBuy.Value()) return;  // a second finger was faster
    _pool.BuyDock();
    _bought.OnNext();
  } else if (!_dockedShip.Value().empty()) {
    _shipPanel.OpenPanelFor(_dockedShip.Value(), ShipyardType::Construction);
  } else {
    _shipyardPanel.FocusTrigger().OnNext();
    if (_shipyard.IsBuilt().Value()) _shipyardPanel.OpenShipyardIn(GetSizeType(), 0);
  }
}

}  // namespace varnholt
