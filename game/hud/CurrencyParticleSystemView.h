#pragma once
#include <functional>

#include "engine/scene/Stage.h"
#include "engine/tween/Tweens.h"
#include "engine/views/View.h"
#include "game/economy/CurrencyType.h"

namespace varnholt {

// Coins, gems and the like that fly to their counters, over everything.
class CurrencyParticleSystemView final : public View {
 public:
  CurrencyParticleSystemView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : View(loader, "CurrencyParticleSystemView",
             stage.AddCanvas(life, "Coins", SortingLayer::Overlay, 2).Root()),
        _tweening(loader.Tools().tweening) {}
  // To the middle of that node. The owner ends the flight.
  void PlayFor(IDisposer& flight, CurrencyType currencyType, const Node& counter,
               const std::function<void()>& onArrival);

 private:
  Tweens& _tweening;
};

}  // namespace varnholt
