#pragma once
#include "base/reactive/CustomLifecycle.h"
#include "base/reactive/Scheduler.h"
#include "game/daily/logbook/NextStep.h"
#include "game/fleet/docks/DocksModelPool.h"
#include "game/fleet/docks/DocksPoolPersistence.h"
#include "game/island/IslandView.h"
#include "game/screen/tutorial/TutorialFingerController.h"
#include "game/screen/tutorial/TutorialPersistence.h"

namespace varnholt {

// Shows a newcomer who hesitates where to tap for an upgrade that can be paid, or for a ship that lies idle,
// until the first dock is bought.
class NextStepHand {
 public:
  struct Surroundings {
    const IslandView& Island;
    const DocksPoolPersistence& OwnDocks;
    const DocksModelPool& Docks;
    const TutorialPersistence& Tutorial;
    const TutorialFingerController::Factory& Fingers;
    Scheduler& Time;
  };
  NextStepHand(IDisposer& life, const Surroundings& around) : _around(around), _pointing(life) {}

  // Without either the hand disappears.
  void Follow(const std::optional<NextStep>& step, const std::optional<NextStep>& idleShip);

 private:
  std::optional<Vec2> PlaceFor(const NextStep& step) const;

  const Surroundings& _around;
  CustomLifecycle _pointing;
  std::optional<Vec2> _place;
};

}  // namespace varnholt
