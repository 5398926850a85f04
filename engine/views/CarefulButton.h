#pragma once
#include "base/reactive/SerialDisposable.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/ProgressBar.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/ViewPart.h"

namespace varnholt {

// A button that nobody presses by accident: it listens only after its light has crossed it.
class CarefulButton final : public ViewPart {
 public:
  using ViewPart::ViewPart;
  const IReadOnlyButton& Button() const { return *Root().Get<ReactiveButton>(); }
  void ListenAfter(float seconds, Tweens& tweens) {
    auto& button = *Root().Get<ReactiveButton>();
    button.SetInteractable(false);
    _waiting.Set(tweens.Play(Root().Life()))
        ->Append(seconds,
                 Count(0, 1, [&bar = Part<ProgressBar>("Wait")](float share) { bar.SetValue(share); }),
                 Ease::Linear)
        .Then([&button] { button.SetInteractable(true); });
  }

 private:
  SerialDisposable _waiting;
};

}  // namespace varnholt
