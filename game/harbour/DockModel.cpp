/*
 * Derives a dock's state from its index and the number of docks owned, and decides what a tap on
 * it does. Docks are sold in order: with two owned, 0 and 1 are bought, 2 is next and 3 must wait.
 * The docked ship is followed only once the dock is bought.
 */
#include "game/harbour/DockModel.h"

namespace varnholt {

// The order of the members matters: GetBuyCost reads _index and _around, while _canBuy and
// _notification listen to _isNext and _isBought.
DockModel::DockModel(std::int32_t index, IDisposer& life, const Surroundings& around)
    : _index(index),
      _life(life),
      _around(around),
      _isBought(ToProperty(around.Docks.Count().Select([index](std::int32_t count) { return index < count; }),
                           life)),
      _isNext(ToProperty(around.Docks.Count().Select([index](std::int32_t count) { return index == count; }),
                         life)),
      _canBuy(ToProperty(
          CombineLatest(around.Cash.Amount(), _isNext,
                        [cost = GetBuyCost()](double amount, bool next) { return next && amount >= cost; }),
          life)),
      _notification(ToProperty(
          CombineLatest(_isBought, around.Available.DocksWithAvailableShipsToBuy().ObserveCountChanged(true),
                        [index, &around](bool bought, std::int32_t) {
                          // The count serves only as a signal; whether this very dock is among
                          // them has to be looked up.
                          return bought && around.Available.DocksWithAvailableShipsToBuy().Contains(index);
                        }),
          life)) {
  // First makes this happen once, so the ship is never followed twice.
  _isBought.IfTrue().First().Subscribe(life, [this, &life, &ships = around.Ships] {
    // A ship that is being bought lies in its dock before the fleet knows it.
    CombineLatest(
        _around.OwnDocks.GetDockPersistence(_index).DockedShipId(),
        ships.ShipModels().ObserveCountChanged(true),
        [&ships](const std::string& id, std::int32_t) { return ships.GetShipModel(id) ? id : std::string(); })
        .Subscribe(life, [this](const std::string& id) { _dockedShip.Set(id); });
  });
}

void DockModel::DockInteraction() {
  if (!_isBought.Value()) {
    // Covers docks whose turn hasn't come as well as a lack of gold.
    if (!_canBuy.Value()) return;
    if (CanBuyDockWithoutWatchingAds()) return Buy();
    // Whoever has the gold gets the dock also when there is no video.
    _around.Ads.PlayRewardedVideoAndGrantOnFail(RewardedVideoPlacement::ForcedDockAd, _life,
                                                [this] { Buy(); });
  } else if (!_dockedShip.Value().empty()) {
    _around.ShipPanel.OpenPanelFor(_dockedShip.Value(), ShipyardType::Construction);
  } else {
    _around.ShipyardPanel.FocusTrigger().OnNext();
    // The focus is triggered in either case, but the panel opens only if the shipyard stands.
    if (_around.Shipyard.IsBuilt().Value()) _around.ShipyardPanel.OpenShipyardIn(GetSizeType(), 0);
  }
}

void DockModel::Buy() {
  if (!_canBuy.Value()) return;  // a second finger was faster
  // Bought first, announced second: listeners ask for the dock's size, which is read from another
  // source once it is owned.
  _around.Docks.BuyDock();
  _bought.OnNext();
}

}  // namespace varnholt
