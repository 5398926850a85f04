#pragma once
#include <functional>
#include <string>

#include "tools/draw/Sheet.h"

namespace varnholt::draw {

// A picture of the game: what is drawn, and the part of the sheet that is kept of it. 0,0 of the sheet
// becomes the point at which the game puts it.
struct Picture {
  std::string name;
  double left, top, width, height;  // units; left and top are where the kept part begins
  std::function<void(Sheet&)> draw;
  struct Border {
    double left = 0, bottom = 0, right = 0, top = 0;
  } border = {};     // stays unstretched
  double scale = 1;  // pixels in a unit
  // For a layer that lies over another picture: that one. Only what differs from it is kept, so that cargo
  // stays behind the sails that hide it.
  std::function<void(Sheet&)> without = {};
  // The game puts it by its 0,0 alone: empty edges need no room on the page.
  bool trim = false;
  // Pictures that are seen together lie on pages of their own: the game reads a page when it first shows one
  // of them.
  std::string group = {};
  // The game shows it enlarged: each of its pixels is a unit there.
  bool grown = false;
};

}  // namespace varnholt::draw
