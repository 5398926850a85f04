#pragma once
#include <string>

namespace varnholt {

// What a name has in common with itself however it is written: with capitals or without, and with accents
// that are letters of their own or stand beside them.
std::string Spelled(const std::string& name);

}  // namespace varnholt
