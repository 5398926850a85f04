/*
 * Looks up a value by JSON pointer and returns it as compact JSON, so a string keeps its quotes.
 */
#include "base/json/JsonPath.h"

#include <nlohmann/json.hpp>
#include <stdexcept>

namespace varnholt {

std::string ValueAt(std::string_view json, const std::string& path) {
  // Parsed outside the try, so malformed JSON is not reported as a wrong path.
  const nlohmann::json document = nlohmann::json::parse(json);
  try {
    return document.at(nlohmann::json::json_pointer(path)).dump();
  } catch (const nlohmann::json::exception&) {
    throw std::runtime_error("there is nothing at " + path);
  }
}

}  // namespace varnholt
