/*
 * Hides parts of the island behind mists and clears each one when the dock count reaches its
 * number. Initialize sets the first state and chains the waits, and Lift then plays the scene.
 */
#include "game/harbour/IslandMist.h"

namespace varnholt {
namespace {

constexpr struct {
  const char* name;
  // Serves as dock count and as dock index. Indices start at 0, so at a count of 4 the camera
  // turns to the fifth place.
  std::int32_t firstDock;
} kMists[] = {{"HeightsMist", 4}, {"RockMist", 8}, {"WoodsMist", 12}};
constexpr std::int64_t kRewardOpens = 300;  // milliseconds after a dock was bought

}  // namespace

void IslandMist::Initialize() {
  for (const auto& [name, firstDock] : kMists) {
    Node& mist = _island.Aloft(name);
    const auto reached = [first = firstDock](std::int32_t count) { return count >= first; };
    mist.SetVisible(!reached(_docks.Count().Value()));
    // A mist whose count is already reached goes without a scene.
    if (!mist.Visible()) continue;
    const Node& dock = _island.Dock(firstDock).Root();
    _docks.Count().Where(reached).First().Subscribe(_life, [this, &mist, &dock] {
      _time.After(_life, kRewardOpens, [this, &mist, &dock] {
        // Waits until no panel is open, so that the scene is not played behind one.
        _panels.AnyPanelsOpen().Negate().IfTrue().First().Subscribe(
            _life, [this, &mist, &dock] { Lift(mist, dock); });
      });
    });
  }
}

// The player looks there, and one cloud after the other drifts apart.
void IslandMist::Lift(Node& mist, const Node& firstDock) {
  _camera.LookAt(firstDock);
  const auto tween = _tweening.Play(_life);
  float start = 0.6f;
  for (const auto& cloud : mist.Children()) {
    const float side = cloud->Position().x < 0 ? -260.f : 260.f;
    tween->Insert(start, 1.8f, MoveTo(*cloud, cloud->Position() + Vec2{side, 60}), Ease::InSine);
    tween->Insert(start, 1.8f, FadeTo(*cloud, 0), Ease::InSine);
    start += 0.09f;
  }
  tween->OnComplete([&mist] { mist.SetVisible(false); });
}

}  // namespace varnholt
