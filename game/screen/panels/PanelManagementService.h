#pragma once
#include <typeindex>

#include "base/reactive/Merge.h"
#include "base/reactive/ReactiveProperty.h"
#include "game/screen/panels/PanelView.h"
#include "game/screen/panels/ReactiveStack.h"

namespace varnholt {

// Knows which panels are open, and which of them lies on top.
class PanelManagementService {
 public:
  explicit PanelManagementService(IDisposer& life);

  void OpenPanel(PanelView& view, bool closeTopMostPanel);  // if it is open already, what lies over it closes
  void ClosePanel(PanelView& view);                         // and all that lie over it
  void CloseAllPanels();

  // The class of each view that was opened or closed.
  const Observable<std::type_index>& PanelOpened() const { return _panelOpened; }
  const Observable<std::type_index>& PanelClosed() const { return _panelClosed; }
  const ReactiveStack<PanelView*>& OpenPanelViews() const { return _openPanelViews; }
  const IReadOnlyReactiveProperty<bool>& AnyPanelsOpen() const { return _anyPanelsOpen; }
  // Whether it is open now, and each change.
  template <class TView>
  Observable<bool> IsPanelOpened() const {
    return CountChanged()
        .Select([this](std::int32_t) {
          return std::ranges::any_of(_openPanelViews,
                                     [](const PanelView* view) { return typeid(*view) == typeid(TView); });
        })
        .DistinctUntilChanged();
  }

 private:
  Observable<std::int32_t> CountChanged() const;
  PanelView& CloseTopMostPanel();

  ReactiveStack<PanelView*> _openPanelViews;
  Subject<std::type_index> _panelOpened, _panelClosed;
  IReadOnlyReactiveProperty<bool> _anyPanelsOpen;
};

// Only what happens to panels of that class: ForPanel<ShopPanelView>(panels.PanelClosed()).
template <class TView>
Observable<std::type_index> ForPanel(const Observable<std::type_index>& panels) {
  return panels.Where([](const std::type_index& panel) { return panel == typeid(TView); });
}

}  // namespace varnholt
