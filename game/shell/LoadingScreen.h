#pragma once
#include <functional>

#include "base/container/ClassInfo.h"
#include "engine/audio/AudioPlayer.h"
#include "engine/tween/Tweens.h"
#include "game/shell/LoadingScreenView.h"

namespace varnholt {

// Covers the screen while an island is loaded: a wave washes over it, and runs off when all is there. At the
// start of the game it is there already.
class LoadingScreen final {
 public:
  using Interfaces = Serves<LoadingScreen>;
  LoadingScreen(IDisposer& life, LoadingScreenView& view, Tweens& tweens, AudioPlayer& audio)
      : _life(life), _view(view), _tweens(tweens), _audio(audio) {}

  void Show(std::function<void()> covered) {
    _view.SetVisible(true);
    Move(0, 0, 1, Ease::OutSine, std::move(covered));
  }
  void Hide() {
    constexpr float kSeen = 0.35f;  // long enough to be more than a flash
    Move(kSeen, 1, 0, Ease::InQuad, [this] { _view.SetVisible(false); });
  }

 private:
  void Move(float wait, float from, float to, Ease ease, std::function<void()> then) {
    constexpr float kSeconds = 0.4f;
    _view.SetTide(from);
    _tweens.Play(_life)
        ->Wait(wait)
        .Then([this] { _audio.PlaySfx("surf"); })
        .Append(kSeconds, Count(from, to, [this](float tide) { _view.SetTide(tide); }), ease)
        .OnComplete(std::move(then));
  }

  IDisposer& _life;
  LoadingScreenView& _view;
  Tweens& _tweens;
  AudioPlayer& _audio;
};

}  // namespace varnholt
