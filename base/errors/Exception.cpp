/*
 * Gets the text of a held exception, whatever its type.
 */
#include "base/errors/Exception.h"

namespace varnholt {

std::string Exception::Message() const {
  if (!_object) return {};
  const auto* known = As<std::exception>();
  return known ? known->what() : "an unknown error";
}

}  // namespace varnholt
