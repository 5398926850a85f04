#pragma once
#include "base/reactive/ReactiveProperty.h"

namespace varnholt {

// A goal that is being watched.
struct MissionRequirementModel {
  std::int32_t Id = 0;
  IReadOnlyReactiveProperty<bool> RequirementMet;
  IReadOnlyReactiveProperty<double> Progress;
  double RequiredValue = 0;
};

}  // namespace varnholt
