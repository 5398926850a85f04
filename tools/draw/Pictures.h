#pragma once
#include <vector>

#include "tools/draw/Picture.h"

namespace varnholt::draw {

std::vector<Picture> AllPictures();

}  // namespace varnholt::draw
