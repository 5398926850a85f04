#include "base/text/NumberFormatter.h"

#include <algorithm>
#include <array>
#include <charconv>
#include <cmath>
#include <fmt/format.h>
#include <limits>

#include "base/text/Decimal.h"
#include "base/text/NumberSuffixes.h"

namespace varnholt {
namespace {

// Read from text, since multiplying would blur the large ones.
double PowerOfTen(int exponent) {
  static const auto powers = [] {
    std::array<double, std::numeric_limits<double>::max_exponent10 + 1> all{};
    for (std::size_t i = 0; i < all.size(); ++i) {
      const std::string text = fmt::format("1e{}", i);
      std::from_chars(text.data(), text.data() + text.size(), all[i]);
    }
    return all;
  }();
  return powers[exponent];
}

std::string InLanguage(std::string number) {
  std::ranges::replace(number, '.', NumberFormatter::DecimalPoint);
  return number;
}

std::string NoNumber(double num) { return std::isnan(num) ? "NaN" : num > 0 ? "Infinity" : "-Infinity"; }

// With a suffix from a thousand on.
std::string Suffixed(Decimal amount, bool isNegative) {
  std::string text;
  const int exponent = amount.Exponent();
  if (!isNegative && exponent >= NumberSuffixes::KSuffixDelimiter) {
    const int suffix = std::min(exponent / NumberSuffixes::KSuffixDelimiter, NumberSuffixes::KMaxNumber);
    amount.MovePoint(-suffix * NumberSuffixes::KSuffixDelimiter).KeepDecimals(2).AppendTo(text);
    text += NumberSuffixes::Suffixes()[suffix - 1];
  } else if (exponent >= 15 || exponent < -4) {
    amount.AppendScientific(text, 0, 2);
  } else {
    amount.AppendTo(text);
  }
  return InLanguage(std::move(text));
}

double RoundDecimals(double d, int decimals) {
  const double power = PowerOfTen(decimals);
  return std::nearbyint(d * power) / power;  // halves to the even digit
}

}  // namespace

double NumberFormatter::Round(double d, int digits) {
  const double size = std::abs(d);
  if (size < 1) return RoundDecimals(d, digits);
  if (!(size < PowerOfTen(std::numeric_limits<double>::max_exponent10))) return d;
  const double p = PowerOfTen(static_cast<int>(std::log10(size)) + 1);
  return p * RoundDecimals(d / p, digits);
}

std::string NumberFormatter::Minify(double num) {
  return std::isfinite(num) ? Suffixed(Decimal(num), num < 0) : NoNumber(num);
}

std::string NumberFormatter::MinifyOwned(double num) {
  constexpr int kDigits = 3;
  if (!std::isfinite(num)) return NoNumber(num);
  return Suffixed(Decimal(std::floor(num)).CutDigits(kDigits), num < 0);
}

std::string NumberFormatter::Plain(double num) { return InLanguage(fmt::to_string(num)); }

std::string NumberFormatter::Short(double num) {
  const double rounded = Round(num, 3);
  return UseScientificNotation ? ToScientificNotation(rounded) : Minify(rounded);
}

std::string NumberFormatter::Grouped(double num) {
  if (!std::isfinite(num)) return NoNumber(num);
  const double whole = std::round(num);
  std::string text = fmt::format("{:.0f}", std::abs(whole));
  for (auto at = static_cast<std::ptrdiff_t>(text.size()) - 3; at > 0; at -= 3) text.insert(at, 1, ' ');
  return whole < 0 ? "-" + text : text;
}

std::string NumberFormatter::ToScientificNotation(double num) {
  if (!std::isfinite(num)) return NoNumber(num);
  std::string text;
  Decimal(num).KeepDigits(2).AppendScientific(text, 1, 3);
  return InLanguage(std::move(text));
}

std::string NumberFormatter::ConvertTimeToHoursMinuteSeconds(TimeSpan time) {
  const std::int64_t seconds = time.Ticks / TimeSpan::kPerSecond;
  return fmt::format("{:02}:{:02}:{:02}", seconds / 3600, seconds / 60 % 60, seconds % 60);
}

}  // namespace varnholt
