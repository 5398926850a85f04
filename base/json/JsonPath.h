#pragma once
#include <string>
#include <string_view>

namespace varnholt {

// The text of the value at a path such as /Data/CashSavegame/Amount. Throws, naming the path, when it leads
// nowhere.
std::string ValueAt(std::string_view json, const std::string& path);

}  // namespace varnholt
