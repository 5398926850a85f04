#pragma once
#include "base/reactive/SerialDisposable.h"
#include "engine/tween/Tweens.h"
#include "engine/views/ViewPart.h"

namespace varnholt {

// A sum that is counted before the player's eyes. The heap in the picture rises with it, and coins fly when
// the last one lies there.
class GoldHeap final : public ViewPart {
 public:
  GoldHeap(Node& view, Tweens& tweening);  // with the parts "Cash", "Hoard" and "Coins"

  void Show(double cash);
  void CountTo(double cash);

 private:
  Tweens& _tweening;
  Node &_text, &_hoard;
  const Vec2 _whole;
  double _shown = 0;
  SerialDisposable _counting;
};

}  // namespace varnholt
