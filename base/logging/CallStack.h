#pragma once
#include <string>

namespace varnholt {

// Who called whom up to here, one call a line.
std::string CallStack();

}  // namespace varnholt
