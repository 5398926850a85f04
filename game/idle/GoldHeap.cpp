#include "game/idle/GoldHeap.h"

#include <cmath>

#include "engine/scene/Particles.h"
#include "engine/text/Text.h"
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

GoldHeap::GoldHeap(Node& view, Tweens& tweening)
    : ViewPart(view),
      _tweening(tweening),
      _text(Part("Cash")),
      _hoard(Part("Hoard")),
      _whole(_hoard.Position()) {}

void GoldHeap::Show(double cash) {
  constexpr float kLeast = 0.3f, kDigits = 9;  // from the first handful to a billion
  _shown = cash;
  _text.Get<Text>()->SetText("<size=132>" + LocalizationKeys::Cash(cash) + "</size>");
  const float share = std::min(1.f, static_cast<float>(std::log10(std::max(cash, 1.))) / kDigits);
  _hoard.SetPosition(_whole * Vec2{1, cash > 0 ? kLeast + (1 - kLeast) * share : 0});
}

void GoldHeap::CountTo(double cash) {
  _text.SetScale({1, 1});
  _counting.Set(_tweening.Play(Root().Life()))
      ->Wait(0.3f)
      .Append(1, Count(0, 1,
                       [this, from = _shown, cash](float way) {
                         Show(way < 1 ? std::floor(from + (cash - from) * way) : cash);
                       }))
      .Then([this] { Part<Particles>("Coins").Burst(); })
      .Append(0.4f, PunchScale(_text, {0.2f, 0.2f}, 1));
}

}  // namespace varnholt
