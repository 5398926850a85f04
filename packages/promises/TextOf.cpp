/*
 * Writes the shortest decimal that reads back as the same double.
 */
#include "packages/promises/TextOf.h"

#include <fmt/format.h>

namespace varnholt {

std::string TextOf(double number) { return fmt::format("{}", number); }

}  // namespace varnholt
