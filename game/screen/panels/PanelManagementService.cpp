#include "game/screen/panels/PanelManagementService.h"

namespace varnholt {

PanelManagementService::PanelManagementService(IDisposer& life)
    : _anyPanelsOpen(ToProperty(CountChanged().Select([](std::int32_t count) { return count > 0; }), life)) {}

Observable<std::int32_t> PanelManagementService::CountChanged() const {
  return Merge(_openPanelViews.ObserveAdd(), _openPanelViews.ObserveRemove())
      .Select([this](PanelView*) { return _openPanelViews.Count(); })
      .StartWith(_openPanelViews.Count());
}

void PanelManagementService::OpenPanel(PanelView& view, bool closeTopMostPanel) {
  if (_openPanelViews.Contains(&view)) {
    while (_openPanelViews.Count() > 0 && _openPanelViews.Peek() != &view) CloseTopMostPanel();
    return;
  }
  if (closeTopMostPanel && _openPanelViews.Count() > 0) CloseTopMostPanel();
  const PanelView* below = _openPanelViews.Count() > 0 ? _openPanelViews.Peek() : nullptr;
  _openPanelViews.Push(&view);
  view.Open(below);
  _panelOpened.OnNext(typeid(view));
}

PanelView& PanelManagementService::CloseTopMostPanel() {
  PanelView& view = *_openPanelViews.Pop();
  view.Close();
  _panelClosed.OnNext(typeid(view));
  return view;
}

void PanelManagementService::ClosePanel(PanelView& view) {
  if (!_openPanelViews.Contains(&view)) return;
  while (_openPanelViews.Count() > 0 && &CloseTopMostPanel() != &view) {
  }
}

void PanelManagementService::CloseAllPanels() {
  // Those that are opened meanwhile stay.
  for (std::int32_t count = _openPanelViews.Count(); count > 0 && _openPanelViews.Count() > 0; --count)
    CloseTopMostPanel();
}

}  // namespace varnholt
