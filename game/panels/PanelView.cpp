/*
 * Gives a panel its own canvas, moves its content into the safe area and animates its opening and
 * closing. The constructor leaves it hidden, and taps on the cross or the background only go out
 * through _onCloseButton. Open and Close both run through Animate, which they share with one tween
 * slot.
 */
#include "game/panels/PanelView.h"

#include <algorithm>

#include "engine/scene/SafeArea.h"
#include "engine/tween/Tweens.h"

namespace varnholt {
namespace {

// Out from under a phone's camera and its home bar. What dims the screen behind it still fills all of it.
void KeepSafe(Node& panel, const Stage& stage) {
  Node& around = *panel.Parent();
  const auto& siblings = around.Children();
  const auto place = std::ranges::find(siblings, &panel, [](const auto& node) { return node.get(); });
  // Taken before the children change, since `place` points into that same list.
  const auto index = static_cast<std::size_t>(place - siblings.begin());
  Node& safe = around.AddChild("Safe");
  safe.Add<SafeArea>(stage);
  panel.MoveTo(safe);
  // Puts the wrapper where the panel was, to keep the order of drawing. With the panel second of
  // three, Safe is added last and then goes to index 1.
  safe.SetIndex(index);
}

}  // namespace

PanelView::PanelView(IDisposer& life, Stage& stage, const ViewLoader& loader, const std::string& layout)
    : PanelView(life, stage, loader, layout, stage.AddCanvas(life, "Panel", SortingLayer::Panels)) {}

PanelView::PanelView(IDisposer& life, Stage& stage, const ViewLoader& loader, const std::string& layout,
                     Canvas& canvas)
    : View(loader, layout, canvas.Root()),
      _life(life),
      _stage(stage),
      _tweens(loader.Tools().tweens),
      _canvas(canvas),
      _layer(canvas.Layer()),
      _panelRoot(Part("PanelRoot")),
      _closeBackground(Root().Find("CloseBackground")) {
  SetVisible(false);
  KeepSafe(_panelRoot, stage);
  // A layout may lack either one; both mean the same wish to close.
  for (const char* name : {"CloseButton", "CloseBackground"})
    if (const Node* node = Root().Find(name))
      node->Get<ReactiveButton>()->OnClickAsObservable().Subscribe(life, [this] { _onCloseButton.OnNext(); });
}

void PanelView::Open(const PanelView* below) {
  // Never under the panel it opens over, even if that one was lifted to a higher layer. _layer
  // keeps the layer from construction, so without a panel below it returns there.
  _stage.MoveTo(below ? std::max(_layer, below->_canvas.Layer()) : _layer, _canvas);
  _stage.BringToFront(_canvas);
  SetVisible(true);
  // Starts from nothing, also when a closing was cut short halfway.
  _panelRoot.SetScale({});
  if (_closeBackground) _closeBackground->SetAlpha(0);
  Animate(0.3f, {1, 1}, Ease::OutBack, 0.7f, {});
}

void PanelView::Close() {
  // Hidden only when the shrinking ends, or it would not be seen.
  Animate(0.1f, {}, Ease::Default, 0, [this] { SetVisible(false); });
}

void PanelView::Animate(float seconds, Vec2 scale, Ease ease, float shade, std::function<void()> then) {
  // One slot for both directions: a new tween takes the old one's place. A closing left to run on
  // would hide a panel that was just opened again.
  const Ref<Tween> tween = _panelTween.Set(_tweens.Play(_life));
  tween->Append(seconds, ScaleTo(_panelRoot, scale), ease);
  if (_closeBackground) tween->Join(seconds, FadeTo(*_closeBackground, shade));
  if (then) tween->OnComplete(std::move(then));
}

}  // namespace varnholt
