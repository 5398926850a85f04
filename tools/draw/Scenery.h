#pragma once
#include <vector>

#include "tools/draw/Picture.h"
#include "tools/draw/Pose.h"

namespace varnholt::draw {

// Something that stands on the ground at 0,0.
Picture Standing(const std::string& name, double width, double height, double x, double y, double size,
                 std::function<void(const Pose&)> draw, double degrees = 0);

// The sea, the islands and all that stands on them.
std::vector<Picture> Scenery();

}  // namespace varnholt::draw
