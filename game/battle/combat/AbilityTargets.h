#pragma once
#include <vector>

#include "game/fleet/captains/CaptainAbilityType.h"

namespace varnholt {

class CombatantModel;
class Fight;

// Whom an ability is for. A captain who picks one ship stays with her; what is for a whole fleet is for
// whoever is still afloat at the moment.
class AbilityTargets {
 public:
  // Throws when it is no ability for battles.
  AbilityTargets(CaptainAbilityType ability, CombatantModel& self, const Fight& fight);

  std::vector<CombatantModel*> GetTargets() const;
  // Whom the ability reaches some time after it began with those who were chosen.
  std::vector<CombatantModel*> StillMeant(const std::vector<CombatantModel*>& chosen) const {
    const bool wholeFleet = _pick == Pick::All && (_from == From::Allies || _from == From::Enemies);
    return wholeFleet ? GetTargets() : chosen;
  }

 private:
  enum class From { Self, CurrentTarget, Allies, Enemies };
  enum class Pick { All, LowestHealth, HighestHealth, HighestDps };
  struct Rule {
    CaptainAbilityType ability;
    From from;
    Pick pick = Pick::All;
  };
  static const Rule kRules[];

  CombatantModel& _self;
  const Fight& _fight;
  From _from{};
  Pick _pick{};
};

}  // namespace varnholt
