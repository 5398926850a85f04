#pragma once
#include <functional>

#include "base/container/Lazy.h"
#include "base/logging/IMVPLogger.h"
#include "base/reactive/Subject.h"
#include "engine/loop/Engine.h"
#include "game/shell/ScreenTransitionView.h"

namespace varnholt {

// Covers the screen for a moment, while the player goes from one place to another.
class ScreenTransitionService final {
 public:
  ScreenTransitionService(IDisposer& life, const Lazy<ScreenTransitionView>& view, Engine& engine,
                          IMVPLogger& log)
      : _life(life), _view(view), _engine(engine), _log(log) {}

  // The function is called when nothing else can be seen, unless its owner has ended by then.
  void FadeOutFadeIn(IDisposer& owner, std::function<void()> onFadeOutCallback) {
    if (_fading) return _log.Error("Fading animation is already in progress");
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
        });
  }

 private:
  IDisposer& _life;
  const Lazy<ScreenTransitionView> _view;
  Engine& _engine;
  IMVPLogger& _log;
  Subject<Unit> _covered;
  bool _fading = false;
};

}  // namespace varnholt
