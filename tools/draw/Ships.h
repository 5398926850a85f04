#pragma once
#include "tools/draw/Pose.h"

namespace varnholt::draw {

// Ships as lists of parts, bow towards +x. Each type must be told apart in a thumbnail: vary the outline
// first, then the colour.
void Skiff(const Pose& p);
void Tug(const Pose& p);
void Galleon(const Pose& p);
void Freighter(const Pose& p);

}  // namespace varnholt::draw
