#pragma once
#include <vector>

#include "tools/draw/Sheet.h"

namespace varnholt::draw {

// Drawn around 0,0 for a field of 100.
struct Icon {
  const char* name;
  void (*draw)(Sheet& s);
  bool rim = true;  // plain white signs on buttons have none
};
const std::vector<Icon>& AllIcons();

}  // namespace varnholt::draw
