#include "engine/ui/SwitchToggle.h"

#include <cmath>

#include "engine/scene/Node.h"
#include "engine/scene/Picture.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/Toggle.h"

namespace varnholt {
namespace {

constexpr float kSlide = 0.2f, kColor = 0.3f;  // seconds

Color Between(Color a, Color b, float progress) {
  const auto mix = [progress](float from, float to) {
    return static_cast<std::uint8_t>(std::lround(std::lerp(from, to, progress)));
  };
  return {mix(a.r, b.r), mix(a.g, b.g), mix(a.b, b.b), mix(a.a, b.a)};
}

Animation ColorTo(Picture* picture, Color color) {
  if (!picture) return {[] {}, [](float) {}};
  return Count(0, 1, [picture, from = picture->Tint(), color](float progress) {
    picture->SetColor(Between(from, color, progress));
  });
}

}  // namespace

void SwitchToggle::OnAdded() {
  _handle = Owner().Find("Handle");
  _offPosition = _handle->Position().x;
  const auto& isOn = Owner().Get<Toggle>()->IsOn();
  Slide(isOn.Value(), 0, 0);
  isOn.Skip(1).Subscribe(Owner().Life(), [this](bool on) { Slide(on, kSlide, kColor); });
}

void SwitchToggle::Slide(bool on, float seconds, float colorSeconds) {
  const Colors& colors = on ? _on : _off;
  const Ref<Tween> tween = _tween.Set(_tools.tweening.Play(Owner().Life()));
  tween->Append(seconds, MoveTo(*_handle, {on ? -_offPosition : _offPosition, _handle->Position().y}))
      .Insert(0, colorSeconds, ColorTo(Owner().Get<Picture>(), colors.background))
      .Insert(0, colorSeconds, ColorTo(_handle->Get<Picture>(), colors.handle));
  if (seconds == 0) tween->Complete();
}

}  // namespace varnholt
