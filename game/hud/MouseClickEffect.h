#pragma once
#include "base/app/IDispatcher.h"
#include "base/container/IInitializable.h"
#include "base/reactive/SerialDisposable.h"
#include "engine/input/EventSystem.h"
#include "engine/scene/Stage.h"
#include "engine/tween/Tweens.h"
#include "engine/views/View.h"

namespace varnholt {

// Shows where a finger or the mouse came down.
class MouseClickEffect final : public View, public IInitializable {
 public:
  MouseClickEffect(IDisposer& life, Stage& stage, const ViewLoader& loader, const EventSystem& events,
                   const IDispatcher& dispatcher)
      : View(loader, "MouseClickEffect", stage.AddCanvas(life, "Click", SortingLayer::Overlay, 3).Root()),
        _life(life),
        _events(events),
        _dispatcher(dispatcher),
        _tweening(loader.Tools().tweening) {}
  void Initialize() override {
    _dispatcher.EveryUpdate().Subscribe(_life, [this] {
      const std::vector<Touch>& touches = _events.Now().touches;
      const bool isDown = !touches.empty();
      if (isDown && !_wasDown && touches.size() == 1) Show(touches.front().from);
      _wasDown = isDown;
    });
  }

 private:
  void Show(Vec2 pixel) {
    constexpr float kSeconds = 0.2f;
    Node& ring = Part("Ring");
    ring.SetPosition(ring.OnCanvas()->ToScreen().Inverse()(pixel));
    ring.SetScale({});
    ring.SetAlpha(0.9f);
    ring.SetVisible(true);
    _growing.Set(_tweening.Play(_life))
        ->Append(kSeconds, ScaleTo(ring, {1.8f, 1.8f}))
        .Join(kSeconds, FadeTo(ring, 0))
        .Then([&ring] { ring.SetVisible(false); });
  }

  IDisposer& _life;
  const EventSystem& _events;
  const IDispatcher& _dispatcher;
  Tweens& _tweening;
  SerialDisposable _growing;
  bool _wasDown = false;
};

}  // namespace varnholt
