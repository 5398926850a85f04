#include "game/panels/PanelView.h"

#include "engine/tween/Tweens.h"

namespace varnholt {

PanelView::PanelView(IDisposer& life, Stage& stage, const ViewLoader& loader, const std::string& layout)
    : PanelView(life, stage, loader, layout, stage.AddCanvas(life, "Panel", SortingLayer::Panels)) {}

PanelView::PanelView(IDisposer& life, Stage& stage, const ViewLoader& loader, const std::string& layout,
                     Canvas& canvas)
    : View(loader, layout, canvas.Root()),
      _life(life),
      _stage(stage),
      _tweens(loader.Tools().tweens),
      _canvas(canvas),
      _panelRoot(Part("PanelRoot")),
      _closeBackground(Root().Find("CloseBackground")) {
  SetVisible(false);
  for (const char* name : {"CloseButton", "CloseBackground"})
    if (const Node* node = Root().Find(name))
      node->Get<ReactiveButton>()->OnClickAsObservable().Subscribe(life, [this] { _onCloseButton.OnNext(); });
}

void PanelView::Open() {
  _stage.BringToFront(_canvas);
  SetVisible(true);
  _panelRoot.SetScale({});
  if (_closeBackground) _closeBackground->SetAlpha(0);
  Animate(0.3f, {1, 1}, Ease::OutBack, 0.7f, {});
}

void PanelView::Close() {
  Animate(0.1f, {}, Ease::Default, 0, [this] { SetVisible(false); });
}

void PanelView::Animate(float seconds, Vec2 scale, Ease ease, float shade, std::function<void()> then) {
  Ref<Tween> tween = _tweens.Play(_life);
  _panelTween.Set(tween);
  tween->Append(seconds, ScaleTo(_panelRoot, scale), ease);
  if (_closeBackground) tween->Join(seconds, FadeTo(*_closeBackground, shade));
  if (then) tween->OnComplete(std::move(then));
}

}  // namespace varnholt
