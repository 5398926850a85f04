#include "base/records/ParseJson.h"

#include <stdexcept>

namespace varnholt {

using Json = nlohmann::ordered_json;

Json ParseJson(std::string_view text) {
  constexpr int kDeepest = 100, kMost = 50'000;  // great fleets need a few thousand values
  int values = 0;
  return Json::parse(text, [&values](int depth, Json::parse_event_t event, const Json&) {
    if (depth > kDeepest) throw std::invalid_argument("the text is nested too deeply");
    if (event != Json::parse_event_t::key && ++values > kMost)
      throw std::invalid_argument("the text holds more than any island can");
    return true;
  });
}

}  // namespace varnholt
