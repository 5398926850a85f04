#pragma once
#include <string>

namespace varnholt {

// Whether people would call it the same name: capital letters make no difference, nor does it whether an
// accent is a character of its own.
bool IsSameName(const std::string& one, const std::string& other);

}  // namespace varnholt
