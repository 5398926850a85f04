#include "engine/scene/Particles.h"

#include <algorithm>

#include "engine/math/Scatter.h"
#include "engine/render/DrawList.h"
#include "engine/scene/Node.h"

namespace varnholt {

void Particles::Burst() {
  for (int i = 0; i < _rules.count; ++i) {
    const Vec2 way = Scatter(static_cast<float>(i));
    const float share = 0.5f + 0.5f * static_cast<float>(i) / static_cast<float>(_rules.count);
    _flying.push_back({{}, Vec2{way.x * _rules.spread, 0.75f + 0.25f * way.y} * (_rules.speed * share)});
  }
  Owner().MarkChanged();
}

void Particles::Update(float seconds) {
  if (_flying.empty()) return;
  for (Particle& particle : _flying) {
    particle.age += seconds;
    particle.speed.y -= _rules.gravity * seconds;
    particle.at = particle.at + particle.speed * seconds;
  }
  std::erase_if(_flying, [this](const Particle& particle) { return particle.age >= _rules.seconds; });
  Owner().MarkChanged();
}

void Particles::Draw(DrawList& list) {
  const Vec2 size = _sprite.size;
  float tumble = _rules.tumble;
  for (const Particle& particle : _flying) {
    const float left = 1 - particle.age / _rules.seconds;
    tumble = -tumble;
    list.Picture(_sprite, {size * -0.5f, size},
                 Owner().ToCanvas() * Affine::Placed(particle.at, particle.age * tumble, {1, 1}),
                 Color{}.WithAlpha(std::min(left * 3, 1.f) * Owner().AlphaInTree()));
  }
}

}  // namespace varnholt
