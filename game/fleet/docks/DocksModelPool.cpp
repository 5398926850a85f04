#include "game/fleet/docks/DocksModelPool.h"

#include <stdexcept>

#include "base/reactive/CombineLatest.h"

namespace varnholt {

DocksModelPool::DocksModelPool(IDisposer& life, DocksPoolPersistence& docks, CashPersistence& cash,
                               const DocksData& data)
    : _docks(docks),
      _cash(cash),
      _maxDocks(ToProperty(
          Count().Select([&data](std::int32_t count) { return count >= data.GetMaxDocks(); }), life)),
      _dockPrice(ToProperty(Count()
                                .Where([&data](std::int32_t count) { return count < data.GetMaxDocks(); })
                                .Select([&data](std::int32_t count) { return data.GetBuyCost(count); }),
                            life)),
      _canBuy(ToProperty(
          CombineLatest(cash.Amount(), _maxDocks, _dockPrice,
                        [](double amount, bool max, double price) { return !max && amount >= price; }),
          life)),
      _availableTypes(ToProperty(_free.ObserveCountChanged(true).Select([this](std::int32_t) {
        std::vector<SizeType> types;
        for (const DockPersistence* dock : _free) types.push_back(dock->DockSize());
        return types;
      }),
                                 life)) {
  for (const auto& dock : docks.DocksPool()) Watch(life, *dock);
  docks.DocksPool().ObserveAdd().Subscribe(life,
                                           [this, &life](const auto& added) { Watch(life, *added.item); });
}

void DocksModelPool::Watch(IDisposer& life, DockPersistence& dock) {
  dock.DockedShipId().Subscribe(life, [this, &dock](const std::string& shipId) {
    if (!shipId.empty())
      _free.Remove(&dock);
    else if (!_free.Contains(&dock))
      _free.Add(&dock);
  });
}

void DocksModelPool::BuyDock() {
  if (_maxDocks.Value()) throw std::logic_error("The island has no room for another dock");
  const double price = _dockPrice.Value();
  if (!_cash.CanBuy(price)) throw std::logic_error("Not enough Amount");
  _cash.Deduct(price);
  _docks.AddDock();
}

}  // namespace varnholt
