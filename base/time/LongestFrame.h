#pragma once

namespace varnholt {

// Seconds that a frame counts at most, however long it took: nothing is made up for after a pause.
constexpr double kLongestFrame = 0.1;

}  // namespace varnholt
