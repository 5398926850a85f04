#include <cmath>
#include <cstdio>
#include <gtest/gtest.h>

#include "base/text/NumberFormatter.h"

namespace varnholt {
namespace {

using F = NumberFormatter;

TEST(NumberFormatter, ShortensAmounts) {
  const std::pair<double, const char*> cases[] = {
      {0, "0"},
      {-0.0, "0"},
      {-0.0001, "0"},
      {0.12345, "0.123"},
      {0.9996, "1"},
      {7, "7"},
      {1.13, "1.13"},
      {999.4, "999"},
      {999.5, "1K"},
      {1000, "1K"},
      {1500, "1.5K"},
      {1005, "1K"},
      {12345, "12.3K"},
      {999999, "1M"},
      {1234567, "1.23M"},
      {1e12, "1T"},
      {999.6e12, "1aa"},
      {1e15, "1aa"},
      {1e90, "1az"},
      {1e93, "1ba"},
      {5.67e245, "567cy"},
      {1e246, "1cz"},
      {1.234e250, "12300cz"},
      {-1500, "-1500"},
      {-1234567, "-1230000"},
      {-1.5e15, "-1.5E+15"},
  };
  for (const auto& [amount, text] : cases) EXPECT_EQ(F::MinifyFormat(amount), text) << amount;
  EXPECT_EQ(F::MinifyFormat(std::int64_t(2'500'000'000)), "2.5B");
  EXPECT_EQ(F::MinifyFormat(0.1f), "0.1");
  EXPECT_EQ(F::MinifyFormat(std::nan("")), "NaN");
}

TEST(NumberFormatter, WhatSomebodyHasIsNeverRoundedUp) {
  const std::pair<double, const char*> cases[] = {
      {0, "0"},        {0.571, "0"},        {12.9, "12"},        {999.9, "999"},
      {2996, "2.99K"}, {109999999, "109M"}, {110000000, "110M"}, {110.1e6, "110M"},
      {1e15, "1aa"},   {1.13e93, "1.13ba"},
  };
  for (const auto& [amount, text] : cases) EXPECT_EQ(F::MinifyOwned(amount), text) << amount;
}

TEST(NumberFormatter, WritesTheLanguagesDecimalPoint) {
  F::DecimalPoint = ',';
  EXPECT_EQ(F::MinifyFormat(4480), "4,48K");
  EXPECT_EQ(F::MinifyFormat(0.556), "0,556");
  EXPECT_EQ(F::Plain(1.25), "1,25");
  F::DecimalPoint = '.';
}

// Amounts of three digits show no rounding error, whatever their size.
TEST(NumberFormatter, IsRightInEveryDigit) {
  for (int digits = 100; digits < 1000; ++digits) {
    for (int exponent = -2; exponent <= 246; ++exponent) {
      char number[32];
      std::snprintf(number, sizeof number, "%de%d", digits, exponent);
      const std::string text = F::MinifyFormat(std::strtod(number, nullptr));
      // the same by hand: the digits, with the point where it belongs
      const int magnitude = exponent + 2, whole = magnitude % 3 + 1;
      std::string expected = std::to_string(digits);
      if (whole < 3) expected.insert(whole, 1, '.');
      if (whole < 3) expected.erase(expected.find_last_not_of('0') + 1);
      if (expected.back() == '.') expected.pop_back();
      ASSERT_EQ(text.substr(0, text.find_first_not_of("0123456789.")), expected) << number;
    }
  }
}

TEST(NumberFormatter, MinifiesWithoutRoundingBefore) {
  EXPECT_EQ(F::Minify(123456), "123.46K");
  EXPECT_EQ(F::Minify(1.005e6), "1.01M");  // halves go up, as on paper
  EXPECT_EQ(F::Minify(999999), "1000K");
  EXPECT_EQ(F::Minify(999.994), "999.994");
}

TEST(NumberFormatter, RoundsHalvesToEvenDigits) {
  EXPECT_EQ(F::Round(12.25, 3), 12.2);
  EXPECT_EQ(F::Round(12.35, 3), 12.4);
  EXPECT_EQ(F::Round(-98765, 2), -99000);
  EXPECT_EQ(F::Round(0.0005, 3), 0);
  EXPECT_EQ(F::Round(1.5e308, 3), 1.5e308);
}

TEST(NumberFormatter, GroupsSuperCash) {
  const std::pair<double, const char*> cases[] = {
      {0, "0"},
      {-0.4, "0"},
      {2.5, "3"},
      {999.5, "1 000"},
      {123456, "123 456"},
      {1234567, "1 234 567"},
      {-1234, "-1 234"},
      {1e21, "1 000 000 000 000 000 000 000"},
  };
  for (const auto& [amount, text] : cases) EXPECT_EQ(F::FormatSuperCash(amount), text);
}

TEST(NumberFormatter, WritesScientificNotation) {
  EXPECT_EQ(F::ToScientificNotation(1000), "1.0E+003");
  EXPECT_EQ(F::ToScientificNotation(1250), "1.3E+003");
  EXPECT_EQ(F::ToScientificNotation(-0.00996), "-1.0E-002");
  EXPECT_EQ(F::ToScientificNotation(0), "0.0E+000");
}

TEST(NumberFormatter, WritesAClock) {
  EXPECT_EQ(F::ConvertTimeToHoursMinuteSeconds(90061), "25:01:01");
  EXPECT_EQ(F::ConvertTimeToHoursMinuteSeconds(TimeSpan::FromMilliseconds(59'999)), "00:00:59");
  EXPECT_EQ(F::ConvertTimeToHoursMinuteSeconds(360'000), "100:00:00");
}

}  // namespace
}  // namespace varnholt
