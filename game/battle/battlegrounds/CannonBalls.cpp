#include "game/battle/battlegrounds/CannonBalls.h"

#include <algorithm>

#include "engine/render/DrawList.h"
#include "engine/scene/Node.h"
#include "game/battle/battlegrounds/BattleShipView.h"

namespace varnholt {
namespace {

constexpr std::size_t kMost = 64;  // that ten ships can have in the air, and more
constexpr int kTrail = 14;         // dots of light
constexpr float kDotsApart = 0.02f;

// A ball that flies high is nearer to who looks on.
float Height(float progress) { return 4 * progress * (1 - progress); }

Vec2 Place(const CannonBalls::Shot& shot, float progress) {
  return shot.from + (shot.to - shot.from) * progress + Vec2{shot.bend, 40} * Height(progress);
}

}  // namespace

CannonBalls::CannonBalls(const ISprites& sprites) : _ball(sprites.Find("ball")), _glow(sprites.Find("glow")) {
  _flying.reserve(kMost);
  WantFrames();
}

void CannonBalls::Update(float seconds) {
  if (_flying.empty()) return;
  for (Shot& shot : _flying) {
    shot.age += seconds / kFlight;
    if (shot.age >= 1) shot.target->Hit(shot.to, shot.size, shot.to - shot.from);
  }
  std::erase_if(_flying, [](const Shot& shot) { return shot.age >= 1; });
  Owner().MarkChanged();
}

void CannonBalls::Draw(DrawList& list) {
  const Affine& where = Owner().ToCanvas();
  const auto picture = [&](const Sprite& sprite, Vec2 at, Vec2 size, Color color, Blend blend) {
    list.Picture(sprite, {at - size * 0.5f, size}, where, color, blend);
  };
  for (const Shot& shot : _flying)
    for (int dot = kTrail; dot >= 0; --dot) {
      const float progress = shot.age - static_cast<float>(dot) * kDotsApart;
      if (progress < 0) continue;
      const float left = 1 - static_cast<float>(dot) / kTrail;
      const float wide = (18 + 34 * left) * shot.size;
      picture(_glow, Place(shot, progress), {wide, wide}, shot.trail.WithAlpha(left), Blend::Additive);
    }
  for (const Shot& shot : _flying)
    picture(_ball, Place(shot, shot.age), _ball.size * (shot.size * (1 + 0.4f * Height(shot.age))), {},
            Blend::Normal);
}

}  // namespace varnholt
