#pragma once
#include <functional>

#include "base/container/ClassInfo.h"
#include "base/reactive/SerialDisposable.h"
#include "engine/audio/AudioPlayer.h"
#include "engine/tween/Tweens.h"
#include "game/shell/LoadingScreenView.h"

namespace varnholt {

// Covers the screen while an island is loaded: a wave washes over it, and runs off when all is there. At the
// start of the game it is there already.
class LoadingScreen final {
 public:
  using Interfaces = Serves<LoadingScreen>;
  LoadingScreen(IDisposer& life, LoadingScreenView& view, Tweens& tweening, AudioPlayer& audio)
      : _life(life), _view(view), _tweening(tweening), _audio(audio) {}

  void Show(std::function<void()> covered) {
    _view.SetVisible(true);
    Move(0, 1, Ease::OutSine, std::move(covered));
  }
  void Hide() {
    constexpr float kSeen = 0.35f;  // long enough to be more than a flash
    Move(kSeen, 0, Ease::InQuad, [this] { _view.SetVisible(false); });
  }
  // No island will come: it stays, and says why.
  void Stop(const std::string& why) { _view.SetWord(why); }

 private:
  // From where it is: another island may come while the wave still runs off.
  void Move(float wait, float to, Ease ease, std::function<void()> then) {
    constexpr float kSeconds = 0.4f;
    _moving.Set(_tweening.Play(_life))
        ->Wait(wait)
        .Then([this] { _audio.PlaySfx("surf"); })
        .Append(kSeconds, Count(_tide, to, [this](float tide) { _view.SetTide(_tide = tide); }), ease)
        .OnComplete(std::move(then));
  }

  IDisposer& _life;
  LoadingScreenView& _view;
  Tweens& _tweening;
  AudioPlayer& _audio;
  float _tide = 1;
  SerialDisposable _moving;
};

}  // namespace varnholt
