#pragma once
#include <cstdint>
#include <string>
#include <type_traits>

#include "base/time/TimeSpan.h"

namespace varnholt {

// Amounts as the player reads them. Languages differ in the decimal point alone.
class NumberFormatter {
 public:
  // 1.23M: three digits and a suffix. Negative amounts get no suffix.
  template <class N>
  requires std::is_arithmetic_v<N>
  static std::string MinifyFormat(N num) { return Short(static_cast<double>(num)); }
  static std::string Minify(double num);  // the same without rounding to three digits before
  // What somebody has: whole, and never more than there is, so that "110M" pays for what costs "110M".
  static std::string MinifyOwned(double num);
  static double Round(double d, int digits);
  // 1 234 567: what is bought with real money is never shortened.
  template <class N>
  requires std::is_arithmetic_v<N>
  static std::string FormatSuperCash(N num) { return Grouped(static_cast<double>(num)); }
  // 25:01:01
  static std::string ConvertTimeToHoursMinuteSeconds(TimeSpan time);
  static std::string ConvertTimeToHoursMinuteSeconds(std::integral auto seconds) {
    return ConvertTimeToHoursMinuteSeconds(TimeSpan::FromSeconds(seconds));
  }

  static std::string Plain(double num);  // 1.25: a factor, a share

  static inline char DecimalPoint = '.';  // of the language that is spoken
  static inline bool UseScientificNotation = false;
  static std::string ToScientificNotation(double num);  // 1.2E+006

 private:
  static std::string Short(double num);
  static std::string Grouped(double num);
};

}  // namespace varnholt
