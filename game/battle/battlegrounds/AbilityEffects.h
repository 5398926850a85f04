#pragma once
#include <array>

#include "base/reactive/SerialDisposable.h"
#include "engine/render/Sprite.h"
#include "engine/tween/Tweens.h"
#include "engine/views/ViewPart.h"
#include "game/battle/battlegrounds/Effect.h"

namespace varnholt {

// Shows which abilities a ship feels, by light behind her and particles around her, and which one her own
// captain uses, by its sign.
class AbilityEffects final : public ViewPart {
 public:
  enum Kind { Shielded, Strengthened, Burning, Cursed };
  AbilityEffects(Node& ship, Tweens& tweening);

  void FitTo(float size, Vec2 deck);  // where the flames stand
  void Last(Kind kind, float seconds);
  bool IsLasting(Kind kind) const { return _lasting[kind].tween.Running(); }
  void Cast(const Sprite& ability);
  void End();

 private:
  struct Lasting {
    Effect behind, around;
    SerialDisposable tween;
  };
  Lasting Find(const std::string& name) const;

  Tweens& _tweening;
  Node& _sign;
  std::array<Lasting, 4> _lasting;
  SerialDisposable _casting;
};

}  // namespace varnholt
