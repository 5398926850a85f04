#include "engine/ui/SpriteHighlighter.h"

#include <cmath>

#include "base/reactive/Scheduler.h"
#include "engine/render/DrawList.h"
#include "engine/scene/Node.h"
#include "engine/tween/Tweens.h"

namespace varnholt {

Animation SpriteHighlighter::To(float& strength, float target) {
  return Count(strength, target, [this, &strength](float now) {
    strength = now;
    Owner().MarkChanged();
  });
}

void SpriteHighlighter::Change(SerialDisposable& running, float& strength, bool on) {
  running.Set(_tools.tweening.Play(Owner().Life()))->Append(0.5f, To(strength, on ? 1 : 0));
}

void SpriteHighlighter::TurnInnerGlowOn(bool on) {
  const Ref<Tween> glow = _glow.Set(_tools.tweening.Play(Owner().Life()));
  if (on) {
    _glowAlpha = 0;
    glow->Append(0.8f, To(_glowAlpha, 0.6f)).ThereAndBack();
  } else {
    glow->Append(0.5f, To(_glowAlpha, 0));
  }
}

void SpriteHighlighter::FlashShinnyOn() {
  TurnShinnyOn(true);
  _flash.Set(_tools.time.After(Owner().Life(), 5000, [this] { TurnShinnyOn(false); }));
}

void SpriteHighlighter::Update(float seconds) {
  if (_shinyIntensity <= 0) return;
  constexpr float kRound = 2;
  _at = std::fmod(_at + seconds / kRound, 1.f);
  Owner().MarkChanged();
}

void SpriteHighlighter::Draw(DrawList& list) {
  const Sprite& sprite = Owner().Get<Picture>()->Shown();
  const Rect area = Owner().Area();
  const Affine& where = Owner().ToCanvas();
  const auto lay = [&](Color color, float strength, Blend blend) {
    if (strength > 0)
      list.Picture(sprite, area, where, color.WithAlpha(strength * Owner().AlphaInTree()), blend);
  };
  lay(Color::Rgb(0x7C8698), _grayScale * 0.75f, Blend::Normal);
  lay(_innerGlow, _glowAlpha, Blend::Additive);
  if (_shinyIntensity <= 0) return;
  // Stripes, one in the other, so that the light has soft edges. It rests between two rounds.
  const Vec2 corner = where(area.min), across = where(area.min + area.size) - corner;
  const float middle = corner.x + across.x * (_at * 2.6f - 0.3f);
  for (const float width : {0.42f, 0.35f, 0.28f, 0.21f, 0.14f, 0.07f}) {
    list.PushClip({{middle - across.x * width / 2, corner.y}, {across.x * width, across.y}});
    lay({}, _shinyIntensity * 0.1f, Blend::Additive);
    list.PopClip();
  }
}

}  // namespace varnholt
