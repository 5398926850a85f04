#include "game/screen/texts/FloatingTextView.h"

#include <cmath>

#include "base/text/StringExtensions.h"
#include "engine/math/Scatter.h"
#include "engine/text/Text.h"

namespace varnholt {

void FloatingTextView::PlayAnimation(const std::string& text, Vec2 position, float spread, Color color,
                                     float yOffset) {
  ++_count;
  const float far = std::sqrt(std::fmod(_count * 0.618f, 1.f)) * spread;
  _text.SetPosition(position + Scatter(_count) * far + Vec2{0, yOffset});
  _text.SetVisible(true);
  _text.SetAlpha(1);
  _text.Get<Text>()->SetText(color == Color{} ? text : Colorize(text, color));
  _sequence.Set(_tweening.Play(_text.Life()))
      ->Append(kFloatTime + kFadeTime, MoveTo(_text, _text.Position() + Vec2{0, kFloatDistance}))
      .Insert(kFloatTime, kFadeTime, FadeTo(_text, 0))
      .OnComplete([this] { _text.SetVisible(false); });
}

}  // namespace varnholt
