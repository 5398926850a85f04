#include "game/hud/CurrencyParticleSystemView.h"

#include <stdexcept>

#include "engine/math/Scatter.h"

namespace varnholt {

// The coins spread over the middle of the screen, then each flies to the counter.
void CurrencyParticleSystemView::PlayFor(IDisposer& flight, CurrencyType currencyType, const Node& counter,
                                         const std::function<void()>& onArrival) {
  const std::string name = EnumHelper<CurrencyType>::NameOf(currencyType);
  const Node* const coins = Root().Find(name);
  if (!coins)
    throw std::out_of_range("No particles set up in CurrencyParticleEffectView for currency type: " + name);
  float number = 0;
  for (const auto& coin : coins->Children()) {
    const Vec2 from = Scatter(number) * (90 + number * 14);
    const auto fly = [coins, &coin = *coin, &counter, from](float way) {  // the counter may move meanwhile
      const Vec2 goal = coins->ToCanvas().Inverse()(counter.ToCanvas().at);
      coin.SetPosition(from + (goal - from) * way);
    };
    coin->SetPosition({});
    coin->SetScale({0.5f, 0.5f});
    coin->SetVisible(true);
    _tweening.Play(flight)
        ->Append(0.35f, MoveTo(*coin, from))
        .Join(0.35f, ScaleTo(*coin, {1, 1}), Ease::OutBack)
        .Wait(number * 0.03f)
        .Append(0.45f, Count(0, 1, fly), Ease::InQuad)
        .Join(0.45f, ScaleTo(*coin, {0.7f, 0.7f}), Ease::InQuad)
        .OnComplete([&coin = *coin, onArrival] {
          coin.SetVisible(false);
          onArrival();
        });
    ++number;
  }
}

}  // namespace varnholt
