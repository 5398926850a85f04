#pragma once
#include <map>
#include <optional>
#include <string>

#include "base/records/JsonRecord.h"

namespace varnholt {

// Whatever else is worth telling, by name: {{"Attempt", AsJson(2)}}
using EventContext = std::optional<std::map<std::string, JsonText>>;

}  // namespace varnholt
