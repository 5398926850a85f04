#pragma once
#include <string>
#include <string_view>

namespace varnholt {

std::string ToBase64(std::string_view bytes);
// Throws std::invalid_argument on anything that is no Base64.
std::string FromBase64(std::string_view text);

}  // namespace varnholt
