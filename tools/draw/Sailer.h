#pragma once
#include "tools/draw/Ships.h"

namespace varnholt::draw {

enum class SailCut {
  Square,    // across the ship, one above the other
  Gaff,      // along the ship, four corners
  Triangle,  // along the ship, up to the mast's tip
};

struct MastPlan {
  double x, height;  // height above the deck
  SailCut cut;
  double width;   // how far the sail reaches out
  int sails = 1;  // one above the other, for square ones
};

// A sailing ship as a shipwright would order her: hull, masts from stern to bow, cabin, colours.
struct SailerPlan {
  const char* name;
  HullShape hull;
  std::vector<MastPlan> masts;
  Hue cloth = "#FFF8E8", stripe = "";
  Hue sun = "";  // painted on her mainsail
  Hue flag = "#E1543F";
  double cabin = 0, cabinHeight = 20;  // its part of the length, at the stern
  double bowsprit = 0;
  int ports = 0;  // for guns, on each side
  int cargo = 2;  // how many crates she takes
  double size = 1.4;
};
Ship Sailer(const SailerPlan& plan);

// All that are ordered like this.
std::vector<Ship> AllSailers();

}  // namespace varnholt::draw
