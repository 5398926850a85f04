#include "tools/tables/Numbers.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <fmt/format.h>

namespace varnholt::tables {

double Rounded(double x, int digits) {
  // By way of its text, so that 1230000 is exactly that and not a hair beside it.
  const std::string text = fmt::format("{:.{}e}", x, digits - 1);
  double rounded = 0;
  std::from_chars(text.data(), text.data() + text.size(), rounded);
  return rounded;
}

double Nice(double x, int digits) {
  return x < std::pow(10, digits) ? std::max(1.0, std::nearbyint(x)) : Rounded(x, digits);
}

}  // namespace varnholt::tables
