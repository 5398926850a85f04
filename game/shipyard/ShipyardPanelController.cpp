#include "game/shipyard/ShipyardPanelController.h"

#include <algorithm>

#include "base/reactive/CombineLatest.h"
#include "game/ships/ShipPanelView.h"

namespace varnholt {

ShipyardPanelController::ShipyardPanelController(
    IDisposer& life, const Lazy<ShipyardPanelView>& view, const PanelFramework& framework,
    ShipyardModel& shipyard, ShipyardTutorialModel& tutorial, ShipyardTabBuilderController& builder,
    ShipyardTabInventoryController& inventory, const DocksModelPool& docks, const ShipsData& ships,
    const LocalizationKeys& texts, const ShipyardPanelTrigger& trigger, Scheduler& scheduler)
    : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
      _panels(framework.Panels),
      _shipyard(shipyard),
      _tutorial(tutorial),
      _builder(builder),
      _inventory(inventory),
      _docks(docks),
      _ships(ships),
      _texts(texts),
      _trigger(trigger),
      _scheduler(scheduler),
      _tooltip(life) {}

void ShipyardPanelController::Initialize() {
  _trigger.OpenShipyard().Subscribe(_life, [this] { OpenFor(_shipyard.MostNeededSize(), 0); });
  _trigger.OpenShipyardInSize().Subscribe(_life, [this](const ShipyardPanelTrigger::Request& request) {
    OpenFor(request.SizeType, request.ShipType);
  });
  _panels.IsPanelOpened<ShipyardPanelView>().Subscribe(
      _life, [this](bool open) { _tutorial.SetShipyardOpen(open); });
}

void ShipyardPanelController::OpenFor(SizeType size, std::int32_t shipType) {
  _shipyard.SetFilter(size);
  _shipyard.SetInventoryMode(ShipyardType::Construction);
  const auto& open = _panels.OpenPanelViews();
  if (open.Count() > 0 && dynamic_cast<ShipPanelView*>(open.Peek())) _panels.ClosePanel(*open.Peek());
  Open();
  _builder.ScrollToShip(shipType);
}

void ShipyardPanelController::InitializeView() {
  _builder.Setup(View());
  _inventory.Setup(View());
  for (auto& [size, tab] : View().SizeTabs) {
    tab.Button().OnClickAsObservable().Subscribe(_life, [this, size = size] { _shipyard.SetFilter(size); });
    _shipyard.ActiveFilter().Subscribe(
        _life, [&tab = tab, size = size](SizeType active) { tab.SetActive(active == size); });
  }
  for (auto& [type, tab] : View().TypeTabs) {
    tab.Button().OnClickAsObservable().Subscribe(_life,
                                                 [this, type = type] { _shipyard.SetInventoryMode(type); });
    _shipyard.InventoryModeActive().Subscribe(
        _life, [&tab = tab, type = type](ShipyardType active) { tab.SetActive(active == type); });
  }
  CombineAsUnit(_shipyard.ActiveFilter(), _shipyard.InventoryModeActive()).Subscribe(_life, [this] {
    ApplyFilter();
  });
  CombineLatest(_shipyard.ActiveFilter(), _docks.CurrentAvailableDocksTypes(), _texts.Language(),
                [](const auto&...) { return Unit{}; })
      .Subscribe(_life, [this] { ShowSizeInfo(); });
  _shipyard.UnseenShips().ObserveCountChanged(true).Subscribe(_life, [this] { ShowNews(); });
  View().TooltipButton().OnClickAsObservable().Subscribe(_life, [this] { ToggleTooltip(); });
  _tutorial.InventoryUnlocked().Subscribe(_life,
                                          [this](bool unlocked) { View().SetInventoryUnlocked(unlocked); });
}

void ShipyardPanelController::ApplyFilter() {
  const SizeType size = _shipyard.ActiveFilter().Value();
  if (_shipyard.InventoryModeActive().Value() == ShipyardType::Inventory) {
    _builder.HideShips();
    _inventory.DisplayShipsOfSize(size);
  } else {
    _inventory.HideShips();
    _builder.DisplayShipsOfSize(size);
  }
  View().ScrollToTop();
}

void ShipyardPanelController::ShowSizeInfo() {
  const SizeType size = _shipyard.ActiveFilter().Value();
  const auto free =
      static_cast<std::int32_t>(std::ranges::count(_docks.CurrentAvailableDocksTypes().Value(), size));
  switch (size) {
    case SizeType::S:
      return View().SetSizeInfo(_texts.FreeSmallDock(free));
    case SizeType::M:
      return View().SetSizeInfo(_texts.FreeMediumDock(free));
    case SizeType::L:
      return View().SetSizeInfo(_texts.FreeLargeDock(free));
    case SizeType::XL:
      return View().SetSizeInfo(_texts.FreeHugeDock(free));
  }
}

void ShipyardPanelController::ShowNews() {
  const auto& unseen = _shipyard.UnseenShips();
  for (auto& [size, tab] : View().SizeTabs)
    tab.SetNotificationVisible(std::ranges::any_of(
        unseen, [this, size = size](std::int32_t type) { return _ships.GetShipSizeType(type) == size; }));
  View().TypeTabs.at(ShipyardType::Construction).SetNotificationVisible(unseen.Count() > 0);
}

void ShipyardPanelController::ToggleTooltip() {
  constexpr std::int64_t kSeen = 4000;  // milliseconds
  _tooltip.Reset();
  const bool show = !View().TooltipVisible();
  View().ShowTooltip(show);
  if (show) _scheduler.After(_tooltip, kSeen, [this] { View().ShowTooltip(false); });
}

}  // namespace varnholt
