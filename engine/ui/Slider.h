#pragma once
#include "base/reactive/ReactiveProperty.h"
#include "base/reactive/Subject.h"
#include "engine/input/Touchable.h"
#include "engine/ui/Toolkit.h"

namespace varnholt {

class ProgressBar;

// A finger moves its child "Handle" along its bar "Course", and the bar fills up to there.
class Slider final : public Touchable {
 public:
  explicit Slider(const Toolkit& tools) : _tools(tools) {}

  const IReadOnlyReactiveProperty<float>& Value() const { return _value; }  // 0 to 1
  void SetValue(float value);
  const Observable<Unit>& OnPointerUpAsObservable() const { return _released; }

  void OnAdded() override;  // the node has its children by then
  bool TakesDrags() const override { return true; }
  bool MovesAlong(Vec2 dragged) const override;
  void OnPointerDown() override { FollowFinger(); }
  void OnDrag(Vec2) override { FollowFinger(); }
  void OnPointerUp() override { _released.OnNext(); }
  void OnEndDrag(Vec2) override { _released.OnNext(); }

 private:
  void FollowFinger();
  void Show(float value);

  const Toolkit& _tools;
  ProgressBar* _course = nullptr;
  Node* _handle = nullptr;
  ReactiveProperty<float> _value;
  Subject<Unit> _released;
};

}  // namespace varnholt
