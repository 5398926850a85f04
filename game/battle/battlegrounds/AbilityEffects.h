#pragma once
#include <array>

#include "base/reactive/SerialDisposable.h"
#include "engine/render/Sprite.h"
#include "engine/tween/Tweens.h"
#include "engine/views/ViewPart.h"
#include "game/battle/battlegrounds/Effect.h"

namespace varnholt {

// What abilities do to a ship for a while: light behind her, and what flies around her. Beside them the sign
// of what her own captain does.
class AbilityEffects final : public ViewPart {
 public:
  enum Kind { Shielded, Strengthened, Burning, Cursed };
  AbilityEffects(Node& ship, Tweens& tweens);

  void FitTo(float size, Vec2 deck);  // that is what burns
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

  Tweens& _tweens;
  Node& _sign;
  std::array<Lasting, 4> _lasting;
  SerialDisposable _casting;
};

}  // namespace varnholt
