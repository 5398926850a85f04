#pragma once
#include "tools/draw/Sheet.h"

namespace varnholt::draw {

enum class Beard { None, Moustache, Full };

// What tells one captain from another. A new one is a line in AllCaptains().
struct CaptainLook {
  const char* name;
  Hue coat, skin, hair;
  Beard beard = Beard::None;
  bool longHair = false;
  Hue cap = "#FFFFFF", band = "#2F62B4";
};
const std::vector<CaptainLook>& AllCaptains();

// Head and shoulders around 0,0 in a field of 220.
void Captain(Sheet& s, const CaptainLook& look);

}  // namespace varnholt::draw
