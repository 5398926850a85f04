#pragma once
#include <nlohmann/json.hpp>
#include <string_view>

namespace varnholt {

// Any text may come from a stranger: one without end would take all stack, memory and time. What is nested
// too deeply, or holds more than any island can, is refused as what isn't JSON is: with a RecordError.
// Members keep their order.
nlohmann::ordered_json ParseJson(std::string_view text);

}  // namespace varnholt
