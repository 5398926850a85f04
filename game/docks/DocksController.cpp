#include "game/docks/DocksController.h"

#include "base/text/NumberFormatter.h"

namespace varnholt {

void DocksController::Initialize() {
  for (std::int32_t dock = IslandView::kFirstForSale; dock <= IslandView::kLastForSale; ++dock) {
    _view.SetDockPrice(
        dock, "<sprite name=\"icon_coin\"> " + NumberFormatter::MinifyFormat(_data.GetBuyCost(dock)));
    _view.BuyDock(dock).OnClickAsObservable().Subscribe(_life, [this, dock] { Buy(dock); });
    _docks.Count().Subscribe(_life, [this, dock](std::int32_t count) {
      _view.SetDockBought(dock, dock < count);
      _view.ShowDockPrice(dock, dock == count);
    });
    _docks.CanBuy().Subscribe(_life, [this, dock](bool can) { _view.SetCanBuyDock(dock, can); });
  }
}

void DocksController::Buy(std::int32_t dock) {
  if (dock != _docks.Count().Value()) return;  // a second finger was faster
  _docks.BuyDock();
  _tweens.Play(_life)->Append(0.4f, PunchScale(_view.Pier(dock), {0.12f, 0.12f}, 1));
}

}  // namespace varnholt
