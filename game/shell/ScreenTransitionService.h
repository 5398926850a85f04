#pragma once
#include <functional>

#include "base/container/Lazy.h"
#include "base/reactive/SerialDisposable.h"
#include "base/reactive/Subject.h"
#include "engine/loop/Engine.h"
#include "game/shell/ScreenTransitionView.h"

namespace varnholt {

// Covers the screen for a moment, while the player goes from one place to another.
class ScreenTransitionService final {
 public:
  ScreenTransitionService(IDisposer& life, const Lazy<ScreenTransitionView>& view, Engine& engine)
      : _life(life), _view(view), _engine(engine) {}

  // The function is called when nothing else can be seen, unless its owner has ended by then. Of those who
  // ask while the screen is fading the last one has its turn afterwards.
  void FadeOutFadeIn(IDisposer& owner, std::function<void()> onFadeOutCallback) {
    if (_fading) {
      _next.Set(_over.First().Subscribe(
          owner, [this, &owner, next = std::move(onFadeOutCallback)] { FadeOutFadeIn(owner, next); }));
      return;
    }
    _fading = true;
    _covered.First().Subscribe(owner, std::move(onFadeOutCallback));
    constexpr float kSeconds = 0.15f;
    Node& image = _view->FadingImage();
    image.SetAlpha(0);
    _view->SetVisible(true);
    _engine.tweens.Play(_life)
        ->Append(kSeconds, FadeTo(image, 1), Ease::OutSine)
        .Wait(1.f / static_cast<float>(_engine.targetFrameRate))
        .Then([this] { _covered.OnNext(); })
        .Append(kSeconds, FadeTo(image, 0), Ease::InSine)
        .OnComplete([this] {
          _view->SetVisible(false);
          _fading = false;
          _over.OnNext();
        });
  }

 private:
  IDisposer& _life;
  const Lazy<ScreenTransitionView> _view;
  Engine& _engine;
  Subject<Unit> _covered, _over;
  SerialDisposable _next;
  bool _fading = false;
};

}  // namespace varnholt
