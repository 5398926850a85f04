#pragma once
#include <memory>
#include <string>
#include <vector>

#include "base/reactive/SerialDisposable.h"
#include "engine/render/Color.h"
#include "engine/scene/Node.h"
#include "engine/tween/Tweens.h"

namespace varnholt {

// A short text that pops up somewhere, rises and fades. A new one cuts the last short. It is made from the
// node that has the text.
class FloatingTextView {
 public:
  static constexpr float kFloatTime = 2, kFadeTime = 1, kFloatDistance = 50;  // seconds, units

  FloatingTextView(Node& text, Tweens& tweening) : _text(text), _tweening(tweening) {
    _text.SetVisible(false);
  }
  // Up to `spread` from the position, each time elsewhere.
  void PlayAnimation(const std::string& text, Vec2 position, float spread, Color color, float yOffset);

 private:
  Node& _text;
  Tweens& _tweening;
  SerialDisposable _sequence;
  float _count = 0;
};

// Several in turn, so that what comes quickly can still be read.
class MultipleFloatingTextView {
 public:
  static constexpr float kSpread = 50, kYOffset = 50;

  MultipleFloatingTextView(const Node& texts, Tweens& tweening) {
    for (const auto& text : texts.Children())
      _textViews.push_back(std::make_unique<FloatingTextView>(*text, tweening));
  }
  void PlayFloatingTextAnimation(const std::string& text, Vec2 position) {
    _nextViewIndex = (_nextViewIndex + 1) % _textViews.size();
    _textViews[_nextViewIndex]->PlayAnimation(text, position, kSpread, {},
                                              kYOffset * static_cast<float>(_nextViewIndex));
  }

 private:
  std::vector<std::unique_ptr<FloatingTextView>> _textViews;
  std::size_t _nextViewIndex = 0;
};

}  // namespace varnholt
