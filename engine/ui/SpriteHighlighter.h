#pragma once
#include "base/reactive/SerialDisposable.h"
#include "engine/render/Color.h"
#include "engine/scene/Picture.h"
#include "engine/tween/Animation.h"
#include "engine/ui/Toolkit.h"

namespace varnholt {

// Draws the eye to its node's picture: a light that wanders over it again and again, or a warm glow that
// comes and goes. It can make it grey, too.
class SpriteHighlighter final : public Component {
 public:
  explicit SpriteHighlighter(const Toolkit& tools, Color innerGlow = Color::Rgb(0xFF9400))
      : _tools(tools), _innerGlow(innerGlow) {
    WantFrames();
  }
  void TurnInnerGlowOn(bool on);
  void TurnShinnyOn(bool on) { Change(_shine, _shinyIntensity, on); }
  void TurnGrayScaleOn(bool on) { Change(_gray, _grayScale, on); }
  void FlashShinnyOn();  // for five seconds

  float ShinyIntensity() const { return _shinyIntensity; }
  float InnerGlow() const { return _glowAlpha; }

  void Draw(DrawList& list) override;

 private:
  void Change(SerialDisposable& running, float& strength, bool on);
  Animation To(float& strength, float target);
  void Update(float seconds) override;  // the light wanders

  const Toolkit& _tools;
  const Color _innerGlow;
  float _glowAlpha = 0, _shinyIntensity = 0, _grayScale = 0;
  float _at = 0;  // of the light's round
  SerialDisposable _glow, _shine, _gray, _flash;
};

}  // namespace varnholt
