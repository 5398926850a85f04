#pragma once
#include <functional>

#include "engine/tween/Tweens.h"
#include "engine/views/IViewPool.h"
#include "engine/views/View.h"

namespace varnholt {

// An amount that rises where it was earned, or lost, and fades. Whoever shows one takes it from the pool:
//   CashGainView& gain = gains.Spawn(life);
//   gain.SetPosition(pier);
//   gain.SetCash(cash, boostFactor);
//   gain.CreateCashPopUpAnimation(life, tweens, [&] { gains.DespawnIfSpawned(gain); });
class CashGainView final : public View, public IPooledView {
 public:
  CashGainView(const ViewLoader& loader, Node& parent);
  void ResetView() override;

  void SetPosition(Vec2 position) { Root().SetPosition(position); }
  void SetCash(double cash, double boostFactor);
  void SetDamage(double damage, double boostFactor);
  // A new animation ends the last one, which then never calls its `onComplete`.
  void CreateCashPopUpAnimation(IDisposer& life, Tweens& tweens, std::function<void()> onComplete);

 private:
  void SetMultiplier(double multiplier);

  Node& _amount;
  const Vec2 _start;
  Ref<Tween> _animation;
};

}  // namespace varnholt
