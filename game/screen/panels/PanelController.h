#pragma once
#include "base/container/IInitializable.h"
#include "base/container/Lazy.h"
#include "base/reactive/CustomLifecycle.h"
#include "game/screen/panels/PanelManagementService.h"
#include "game/screen/panels/PanelRequests.h"

namespace varnholt {

// What becomes of the panels that are open already when another one opens.
enum class PanelOpenStrategy { ReplaceTopMostPanel, OpenOnTop, OpenAndCloseAllOthers };

// What every panel's controller works with.
struct PanelFramework {
  PanelManagementService& Panels;
  OpenPanelService& OpenPanels;
  ClosePanelService& ClosePanels;
};

// The controller of one panel. Its view is built when it opens for the first time; InitializeView then fills
// it once with what stays. Show is called each time the panel opens, also for something else while it is
// open: what is begun there with `open` as its owner falls silent when the panel closes.
template <class TView>
class PanelController : public IInitializable {
 public:
  PanelController(IDisposer& life, const Lazy<TView>& view, const PanelFramework& framework,
                  PanelOpenStrategy strategy)
      : _life(life),
        _panels(framework.Panels),
        _lazyView(view),
        _framework(framework),
        _strategy(strategy),
        _open(life) {
    OnClosed().Subscribe(life, [this] { _open.Reset(); });
    framework.OpenPanels.ObservePanelOpen<TView>().Subscribe(life, [this] { Open(); });
  }
  void Initialize() override {}

  void Open() {
    PanelView& view = View();
    if (_strategy == PanelOpenStrategy::OpenAndCloseAllOthers) _panels.CloseAllPanels();
    _open.Reset();
    Show(_open);
    _panels.OpenPanel(view, _strategy == PanelOpenStrategy::ReplaceTopMostPanel);
  }
  void Close() {
    if (_view) _panels.ClosePanel(*_view);
  }

 protected:
  TView& View() {
    if (_view) return *_view;
    _view = &*_lazyView;
    _view->OnCloseButton().Subscribe(_life, [this] { Close(); });
    _framework.ClosePanels.ObservePanelClose<TView>().Subscribe(_life, [this] { Close(); });
    InitializeView();
    return *_view;
  }
  virtual void InitializeView() {}
  virtual void Show(IDisposer& /*open*/) {}

  // Also when something else than this controller has closed it.
  Observable<std::type_index> OnClosed() const { return ForPanel<TView>(_panels.PanelClosed()); }

  IDisposer& _life;
  PanelManagementService& _panels;

 private:
  const Lazy<TView> _lazyView;
  const PanelFramework& _framework;
  const PanelOpenStrategy _strategy;
  TView* _view = nullptr;
  CustomLifecycle _open;
};

}  // namespace varnholt
