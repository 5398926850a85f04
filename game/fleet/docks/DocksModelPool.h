#pragma once
#include <vector>

#include "game/economy/CashPersistence.h"
#include "game/fleet/docks/DocksPoolPersistence.h"

namespace varnholt {

// Sells the docks one after the other and knows which of the player's are free.
class DocksModelPool {
 public:
  DocksModelPool(IDisposer& life, DocksPoolPersistence& ownDocks, CashPersistence& cash,
                 const DocksData& dockTable);

  const IReadOnlyReactiveProperty<std::int32_t>& Count() const { return _ownDocks.DocksCount(); }
  const IReadOnlyReactiveProperty<bool>& MaxDocks() const { return _maxDocks; }
  const IReadOnlyReactiveProperty<double>& DockPrice() const { return _dockPrice; }  // of the next one
  const IReadOnlyReactiveProperty<bool>& CanBuy() const { return _canBuy; }
  // The size of each free dock, in the order in which they became free.
  const IReadOnlyReactiveProperty<std::vector<SizeType>>& CurrentAvailableDocksTypes() const {
    return _availableTypes;
  }
  void BuyDock();  // throws when there is not enough gold, or no room for another dock

 private:
  void Watch(IDisposer& life, DockPersistence& dock);

  DocksPoolPersistence& _ownDocks;
  CashPersistence& _cash;
  ReactiveCollection<DockPersistence*> _free;
  IReadOnlyReactiveProperty<bool> _maxDocks;
  IReadOnlyReactiveProperty<double> _dockPrice;
  IReadOnlyReactiveProperty<bool> _canBuy;
  IReadOnlyReactiveProperty<std::vector<SizeType>> _availableTypes;
};

}  // namespace varnholt
