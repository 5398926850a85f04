#include "engine/ui/Slider.h"

#include <algorithm>
#include <cmath>

#include "engine/input/EventSystem.h"
#include "engine/scene/Canvas.h"
#include "engine/ui/ProgressBar.h"

namespace varnholt {

void Slider::OnAdded() {
  _course = Owner().Find("Course")->Get<ProgressBar>();
  _handle = Owner().Find("Handle");
  _handle->MoveTo(_course->Owner());
  _handle->SetAnchors({0, 0.5f}, {0, 0.5f});
  _value.Subscribe(Owner().Life(), [this](float value) { Show(value); });
}

void Slider::SetValue(float value) { _value.Set(std::clamp(value, 0.f, 1.f)); }

bool Slider::MovesAlong(Vec2 dragged) const { return std::abs(dragged.x) > std::abs(dragged.y); }

void Slider::Show(float value) {
  _course->SetValue(value);
  _handle->SetPosition({value * _course->Owner().Size().x, _handle->Position().y});
}

void Slider::FollowFinger() {
  const Node& course = _course->Owner();
  const Vec2 finger =
      course.ToCanvas().Inverse()(course.OnCanvas()->ToScreen().Inverse()(_tools.events.Now().pointer));
  SetValue((finger.x - course.Area().min.x) / course.Area().size.x);
}

}  // namespace varnholt
