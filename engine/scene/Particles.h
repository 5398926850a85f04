#pragma once
#include <vector>

#include "engine/render/Sprite.h"
#include "engine/scene/Component.h"

namespace varnholt {

// Many small pictures thrown into the air at once: coins, foam, confetti. They cost nothing while none flies,
// and fly the same way each time.
class Particles final : public Component {
 public:
  struct Rules {
    int count = 12;
    float speed = 600;     // units a second, upwards and to all sides
    float spread = 0.5f;   // of the speed, at most, to the sides
    float gravity = 1400;  // downwards
    float seconds = 0.8f;  // until they are gone
    float tumble = 0;      // degrees a second, every other one the other way round
  };
  Particles(const Sprite& sprite, const Rules& rules) : _sprite(sprite), _rules(rules) { WantFrames(); }

  void Burst();
  std::size_t Flying() const { return _flying.size(); }
  void Draw(DrawList& list) override;

 private:
  struct Particle {
    Vec2 at, speed;
    float age = 0;
  };
  void Update(float seconds) override;

  const Sprite& _sprite;
  const Rules _rules;
  std::vector<Particle> _flying;
};

}  // namespace varnholt
