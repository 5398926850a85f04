#pragma once
#include <string>

namespace varnholt {

// Whether two people would say so: with capitals or without, and however the keyboard has put the accents
// together.
bool IsSameName(const std::string& one, const std::string& other);

}  // namespace varnholt
