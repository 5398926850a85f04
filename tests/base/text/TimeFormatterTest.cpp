#include <gtest/gtest.h>

#include "base/text/TimeFormatter.h"

namespace varnholt {
namespace {

using F = TimeFormatter;
constexpr int kMinute = 60, kHour = 3600, kDay = 86400;

TEST(TimeFormatter, ShowsTheLargestUnits) {
  struct Case {
    int seconds;
    F::TimeSuffix max, min;
    int count;
    bool rounded;
    const char* text;
  };
  const Case cases[] = {
      {0, F::d, F::s, 2, false, "0s"},
      {-90, F::d, F::s, 2, false, "0s"},
      {45, F::d, F::s, 2, false, "45s"},
      {90, F::d, F::s, 2, false, "1m 30s"},
      {kHour, F::d, F::s, 2, false, "1h"},
      {3661, F::d, F::s, 2, false, "1h 1m"},
      {3 * kDay + 5, F::d, F::s, 2, false, "3d 5s"},
      {90061, F::d, F::s, 3, false, "1d 1h 1m"},
      {3661, F::d, F::s, 1, false, "1h"},
      {3661, F::d, F::s, 1, true, "2h"},
      {kHour, F::d, F::s, 1, true, "1h"},
      {59 * kMinute + 30, F::d, F::s, 1, true, "60m"},
      {kDay - 1, F::d, F::s, 1, true, "24h"},
      {90, F::d, F::s, 2, true, "1m 30s"},
      {5400, F::h, F::s, 2, false, "1h 30m"},
      {kDay, F::h, F::s, 2, false, "24h"},
      {25 * kHour, F::h, F::s, 2, false, "25h"},
      {kHour, F::m, F::s, 2, false, "60m"},
      {kDay + 5 * kMinute, F::s, F::s, 1, false, "86700s"},
      {kHour + 59, F::d, F::m, 3, false, "1h"},
  };
  for (const Case& c : cases)
    EXPECT_EQ(F::ConvertTimeToString(c.seconds, c.max, c.min, c.count, c.rounded), c.text) << c.seconds;
}

TEST(TimeFormatter, TakesFractionsAndShortForms) {
  EXPECT_EQ(F::ConvertTimeToString(89.9996, 2, F::d, F::s), "1m 30s");  // whole milliseconds
  EXPECT_EQ(F::ConvertTimeToString(89.9994f, 2, F::d, F::s), "1m 29s");
  EXPECT_EQ(F::ConvertTimeToString(0.5, 2, F::d, F::s), "0s");
  EXPECT_EQ(F::ConvertTimeToString(1e300, 1, F::d, F::s), "10675199d");  // not "0s"
  EXPECT_EQ(F::ConvertTimeToShortString(3661, true), "2h");
  EXPECT_EQ(F::ConvertTimeToLongString(90061), "1d 1h 1m");
  EXPECT_EQ(F::ConvertTimeToStringInHoursOrLess(90061), "25h 1m");
  EXPECT_EQ(F::ConvertTimeToStringInHoursOrLess(5400.0), "1h 30m");
}

TEST(TimeFormatter, RefusesWhatItCannotShow) {
  EXPECT_THROW(F::ConvertTimeToString(30, F::d, F::m, 2, false), std::logic_error);
  EXPECT_THROW(F::ConvertTimeToString(30, F::d, F::s, 0, false), std::logic_error);
  EXPECT_THROW(F::GetLocalizedSuffix(static_cast<F::TimeSuffix>(4)), std::out_of_range);
}

}  // namespace
}  // namespace varnholt
