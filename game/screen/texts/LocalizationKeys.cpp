#include "game/screen/texts/LocalizationKeys.h"

#include <cmath>

namespace varnholt {

std::string LocalizationKeys::CeilingMinifiedValue(double value) { return Minify(std::ceil(value)); }

std::string LocalizationKeys::Stat(double value) {
  if (value >= 10) return Minify(value);
  const double unit = value < 0.1 ? 100 : 10;
  return Minify(std::nearbyint(value * unit) / unit);
}

std::string LocalizationKeys::PerCent(float chance, int decimals) {
  const double unit = std::pow(10, decimals);
  return Write(std::nearbyint(chance * unit) / unit) + "%";
}

}  // namespace varnholt
