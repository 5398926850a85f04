#pragma once
#include "base/reactive/CustomLifecycle.h"
#include "base/reactive/Scheduler.h"
#include "base/reactive/SerialDisposable.h"
#include "engine/scene/Node.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/IButton.h"
#include "engine/ui/Toolkit.h"

namespace varnholt {

// A few words for whoever taps the button beside them. They leave by themselves, or with another tap.
class Tooltip {
 public:
  Tooltip(Node& words, const IReadOnlyButton& button, const Toolkit& tools, float seconds)
      : _words(words), _tools(tools), _seconds(seconds), _seen(words.Life()) {
    words.SetScale({});
    button.OnClickAsObservable().Subscribe(words.Life(), [this] { Show(!_words.Visible()); });
  }

 private:
  void Show(bool show) {
    constexpr std::int64_t kSeen = 4000;  // milliseconds
    _seen.Reset();
    if (show) {
      _words.SetVisible(true);
      _tools.time.After(_seen, kSeen, [this] { Show(false); });
    }
    const Ref<Tween> tween = _moving.Set(_tools.tweening.Play(_words.Life()));
    tween->Append(_seconds, ScaleTo(_words, show ? Vec2{1, 1} : Vec2{}), Ease::InOutQuad);
    if (!show) tween->OnComplete([this] { _words.SetVisible(false); });
  }

  Node& _words;
  const Toolkit& _tools;
  const float _seconds;  // to come, and to go
  CustomLifecycle _seen;
  SerialDisposable _moving;
};

}  // namespace varnholt
