#pragma once
#include "engine/scene/Particles.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/IViewPool.h"
#include "engine/views/View.h"
#include "game/fleet/ships/ShipVisualView.h"

namespace varnholt {

// A ship on the sea around the island. It can be tapped.
class ShipView final : public View, public IPooledView {
 public:
  static constexpr Vec2 kSail{44, 62};  // where a finger taps her, so that the plate below can be read
  ShipView(const ViewLoader& loader, Node& parent);
  void ResetView() override;

  void SetShip(const ShipSprites& ship);
  void SetPosition(Vec2 position) { Root().SetPosition(position); }
  Vec2 MastTop() const { return Root().Position() + Vec2{0, _button.Owner().Size().y * 0.85f}; }
  ShipVisualView& ShipVisual() { return _visual; }
  const IReadOnlyButton& ShipButton() const { return _button; }

  // She rocks on the waves until the owner ends.
  void CreateWaveAnimation(IDisposer& owner, float strength);
  void PlayBuyEffect();                  // she is new here
  void PlayUpgradeEffect(bool changed);  // `changed`: she looks different now
  void PlayCoins() { Part<Particles>("Coins").Burst(); }

 private:
  void ThrowConfetti();

  const std::size_t _number;  // of those that were made
  Tweens& _tweening;
  Node& _hull;
  ReactiveButton& _button;
  ShipVisualView _visual;
  SerialDisposable _leap;
};

}  // namespace varnholt
