#pragma once
#include "tools/draw/Pose.h"

namespace varnholt::draw {

// What can be seen from afar, so that nobody gets lost between the islands.

void Lighthouse(const Pose& p);
void Mill(const Pose& p);
void MillSails(const Pose& p, double degrees);
void Tower(const Pose& p);  // to look out for ships
void Volcano(const Pose& p);

}  // namespace varnholt::draw
