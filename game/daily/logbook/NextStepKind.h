#pragma once
#include "game/daily/logbook/NextStep.h"

namespace varnholt {

struct StepOnIsland;

// One kind of next step. NextStepKinds.cpp has them all, with everything that the game knows about each.
struct NextStepKind {
  const char* Icon;
  std::string (*Says)(const StepOnIsland& step);
  void (*Lead)(const StepOnIsland& step);  // to where it is done

  static NextStepKind Of(NextStep::Task task);
};

}  // namespace varnholt
