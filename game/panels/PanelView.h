/*
 * Shows and hides a panel and tells listeners when it has closed. The layout must have a
 * CloseButton, whose parent serves as the frame that grows on opening.
 */
#pragma once
#include "engine/scene/Stage.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"

namespace varnholt {

// A panel over the island. It begins hidden, and its cross closes it.
class PanelView : public View {
 public:
  PanelView(IDisposer& life, Stage& stage, Tweens& tweens, const ViewLoader& loader,
            const std::string& layout)
      : View(loader, layout, stage.AddCanvas(life, "Panel", SortingLayer::Panels, 1).Root()),
        _life(life),
        _tweens(tweens),
        _frame(*Part("CloseButton").Parent()) {
    SetVisible(false);
    Part<ReactiveButton>("CloseButton").OnClickAsObservable().Subscribe(life, [this] { Close(); });
  }

  const Observable<Unit>& OnClosed() const { return _onClosed; }
  void Open() {
    // A second call while it is open doesn't restart the animation.
    if (Visible()) return;
    SetVisible(true);
    _frame.SetScale({0.8f, 0.8f});
    _tweens.Play(_life)->Append(0.25f, ScaleTo(_frame, {1, 1}), Ease::OutBack);
  }
  void Close() {
    // Keeps OnClosed to one signal for each time it was open.
    if (!Visible()) return;
    SetVisible(false);
    // Comes after hiding, so a listener that calls Open again isn't turned away by the check for
    // Visible.
    _onClosed.OnNext();
  }

 private:
  IDisposer& _life;
  Tweens& _tweens;
  Node& _frame;
  Subject<Unit> _onClosed;
};

}  // namespace varnholt
