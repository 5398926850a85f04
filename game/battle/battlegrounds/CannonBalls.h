#pragma once
#include <vector>

#include "engine/render/Color.h"
#include "engine/render/ISprites.h"
#include "engine/scene/Component.h"

namespace varnholt {

class BattleShipView;

// All balls that are in the air between the fleets. Each flies for the same time, however far it goes.
class CannonBalls final : public Component {
 public:
  static constexpr float kFlight = 0.5f;  // seconds

  explicit CannonBalls(const ISprites& sprites);
  struct Shot {
    Vec2 from, to;
    float bend;  // to the side, in units: balls that fly towards each other don't meet
    float size;
    Color trail;
    BattleShipView* target;
    float age = 0;
  };
  void Fly(const Shot& shot) { _flying.push_back(shot); }
  void Draw(DrawList& list) override;

 private:
  void Update(float seconds) override;

  const Sprite &_ball, &_glow;
  std::vector<Shot> _flying;
};

}  // namespace varnholt
