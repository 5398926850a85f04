#pragma once
#include "game/balance/MissionRequirementType.h"
#include "game/daily/missions/MissionLook.h"

namespace varnholt {

struct MissionGoal;

// One kind of thing that missions ask for. MissionKinds.cpp has them all, with everything that the game knows
// about each.
struct MissionKind {
  // Hidden ones only open other missions. Everything before Number is done in one step.
  enum class Value { Hidden, Deed, Ship, Battle, Number, Gold, Gems, Energy };
  struct Sentence {
    const char* Term;
    MissionKind::Value Value;          // the kind of value in it
    const char* TermForOne = nullptr;  // where "1" would sound odd
    bool StaysOnOneLine = false;
  };

  MissionRequirementType Type;
  Sentence Says;
  MissionLook Look;
  void (*Watch)(const MissionGoal& goal);  // what brings the player nearer to it

  double Steps(double required) const { return Says.Value < Value::Number ? 1 : required; }
  static const MissionKind& Of(MissionRequirementType type);  // throws for one that nobody knows
};

}  // namespace varnholt
