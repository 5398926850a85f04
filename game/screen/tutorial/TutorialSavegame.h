#pragma once

#include "base/records/Fields.h"
#include "game/screen/tutorial/FirstTimeUserExperience.h"

namespace varnholt {

// How far the player has been shown around.
struct TutorialSavegame {
  varnholt::FirstTimeUserExperience FirstTimeUserExperience;
  void Tell(Fields& f) { f("FirstTimeUserExperience", FirstTimeUserExperience); }
};

}  // namespace varnholt
