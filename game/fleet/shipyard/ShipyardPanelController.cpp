/*
 * Opens the shipyard panel on request and keeps its tabs, list and texts in step with
 * ShipyardModel. Clicks on tabs don't touch the view: they set the filter or the mode in the
 * model, and the subscriptions made in InitializeView then redraw what depends on it. OpenFor goes
 * the same way, so a tab and an outside request end in the same code. The cards themselves are
 * left to the Builder and Inventory controllers, of which one shows its ships at a time.
 */
#include "game/fleet/shipyard/ShipyardPanelController.h"

#include <algorithm>

#include "base/reactive/CombineLatest.h"
#include "game/screen/texts/UpdateOnCurrentLanguage.h"

namespace varnholt {

void ShipyardPanelController::Initialize() {
  // No size was asked for, so the model picks it at the moment of the request; 0 means that no
  // ship is sought.
  _around.ShipyardPanel.OpenShipyard().Subscribe(_life,
                                                 [this] { OpenFor(_around.Shipyard.MostNeededSize(), 0); });
  _around.ShipyardPanel.OpenShipyardInSize().Subscribe(
      _life,
      [this](const ShipyardPanelTrigger::Request& request) { OpenFor(request.SizeType, request.ShipType); });
  _panels.IsPanelOpened<ShipyardPanelView>().Subscribe(
      _life, [this](bool open) { _around.ShipyardGuide.SetShipyardOpen(open); });
}

// The model is set before the panel opens, so that it comes up in the right size and mode instead
// of the last ones used.
void ShipyardPanelController::OpenFor(SizeType size, std::int32_t shipType) {
  _around.Shipyard.SetFilter(size);
  _around.Shipyard.SetInventoryMode(ShipyardType::Construction);
  _around.Shipyard.Seek(shipType);
  _around.ShipPanel.ClosePanel();
  Open();
  // Has to come last: a new filter or mode runs ApplyFilter, which scrolls to the top and would
  // undo this.
  _around.Builder.ScrollToShip(shipType);
}

void ShipyardPanelController::InitializeView() {
  // Both lists need the view before the subscriptions below, as ApplyFilter calls on them.
  _around.Builder.Setup(View());
  _around.Inventory.Setup(View());
  for (auto& [size, tab] : View().SizeTabs) {
    // The size is copied into the lambda, while the tab below is captured by reference; that holds
    // because a std::map does not move its elements.
    tab.Button().OnClickAsObservable().Subscribe(_life,
                                                 [this, size = size] { _around.Shipyard.SetFilter(size); });
    _around.Shipyard.ActiveFilter().Subscribe(
        _life, [&tab = tab, size = size](SizeType active) { tab.SetActive(active == size); });
  }
  for (auto& [type, tab] : View().TypeTabs) {
    tab.Button().OnClickAsObservable().Subscribe(
        _life, [this, type = type] { _around.Shipyard.SetInventoryMode(type); });
    _around.Shipyard.InventoryModeActive().Subscribe(
        _life, [&tab = tab, type = type](ShipyardType active) { tab.SetActive(active == type); });
  }
  CombineAsUnit(_around.Shipyard.ActiveFilter(), _around.Shipyard.InventoryModeActive())
      .Subscribe(_life, [this] { ApplyFilter(); });
  // The text depends on the language as well as on the size and the free docks, so a change of any
  // of them writes it again.
  UpdateOnCurrentLanguage(
      CombineAsUnit(_around.Shipyard.ActiveFilter(), _around.Docks.CurrentAvailableDocksTypes()),
      _around.Texts)
      .Subscribe(_life, [this] { ShowSizeInfo(); });
  _around.Shipyard.UnseenShips().ObserveCountChanged(true).Subscribe(_life, [this] { ShowNews(); });
  UpdateOnCurrentLanguage(_around.ShipyardGuide.ShipsWaiting(), _around.Texts)
      .Subscribe(_life, [this, &tab = View().TypeTabs.at(ShipyardType::Inventory)](std::int32_t ships) {
        tab.SetText(_around.Texts.Inventory(ships));
      });
  // Whoever sold the last ship that waited still finds the way back.
  CombineLatest(
      _around.ShipyardGuide.InventoryUnlocked(), _around.Shipyard.InventoryModeActive(),
      [](bool unlocked, ShipyardType active) { return unlocked || active == ShipyardType::Inventory; })
      .Subscribe(_life, [this](bool show) { View().SetInventoryUnlocked(show); });
}

void ShipyardPanelController::ApplyFilter() {
  const SizeType size = _around.Shipyard.ActiveFilter().Value();
  // The list that goes is hidden before the other is filled, since both were set up with the same
  // view.
  if (_around.Shipyard.InventoryModeActive().Value() == ShipyardType::Inventory) {
    _around.Builder.HideShips();
    _around.Inventory.DisplayShipsOfSize(size);
  } else {
    _around.Inventory.HideShips();
    _around.Builder.DisplayShipsOfSize(size);
  }
  View().ScrollToTop();
}

void ShipyardPanelController::ShowSizeInfo() {
  const SizeType size = _around.Shipyard.ActiveFilter().Value();
  // Counts the free docks of the active size: with S, S and L free, S gives 2 and M gives 0.
  const auto free =
      static_cast<std::int32_t>(std::ranges::count(_around.Docks.CurrentAvailableDocksTypes().Value(), size));
  // A new size needs a case here, or the text of the size before it stays.
  switch (size) {
    case SizeType::S:
      return View().SetSizeInfo(_around.Texts.FreeSmallDock(free));
    case SizeType::M:
      return View().SetSizeInfo(_around.Texts.FreeMediumDock(free));
    case SizeType::L:
      return View().SetSizeInfo(_around.Texts.FreeLargeDock(free));
    case SizeType::XL:
      return View().SetSizeInfo(_around.Texts.FreeHugeDock(free));
  }
}

void ShipyardPanelController::ShowNews() {
  const auto& unseen = _around.Shipyard.UnseenShips();
  // Each size tab is marked for its own unseen types, the construction tab for those of any size:
  // one unseen L ship marks L and Construction.
  for (auto& [size, tab] : View().SizeTabs)
    tab.SetNotificationVisible(std::ranges::any_of(unseen, [this, size = size](std::int32_t type) {
      return _around.ShipTable.GetShipSizeType(type) == size;
    }));
  View().TypeTabs.at(ShipyardType::Construction).SetNotificationVisible(unseen.Count() > 0);
}

}  // namespace varnholt
