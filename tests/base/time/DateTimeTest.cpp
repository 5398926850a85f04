#include <gtest/gtest.h>
#include <limits>
#include <stdexcept>

#include "base/time/DateTime.h"
#include "tests/support/Home.h"

namespace varnholt {
namespace {

TEST(DateTime, KeepsItsText) {
  for (const char* text : {"0001-01-01T00:00:00Z", "1969-12-31T23:59:59Z", "2024-02-29T23:59:59.1234567Z",
                           "2026-03-01T09:00:00.05Z"})
    EXPECT_EQ(DateTime::Parse(text).ToIso(), text);
  EXPECT_EQ(DateTime::Parse("0001-01-01T00:00:00Z").Ticks, 0);
  EXPECT_EQ(DateTime::Parse("1970-01-01T00:00:00").Ticks, 621'355'968'000'000'000);
  for (const char* text : {"", "yesterday", "2026-02-30T00:00:00Z", "2026-03-01", "2026-03-01T25:00:00Z",
                           "2026-03-01T09:00:00+01:00"})
    EXPECT_THROW(DateTime::Parse(text), std::invalid_argument) << text;
}

TEST(DateTime, DamagedOnesStayAtTheEndOfTime) {
  constexpr DateTime end{std::numeric_limits<std::int64_t>::max()},
      start{std::numeric_limits<std::int64_t>::min()};
  const TimeSpan day = TimeSpan::FromDays(1);
  EXPECT_EQ(end + day, end);
  EXPECT_EQ(start - day, start);
  EXPECT_EQ((end - start).Ticks, end.Ticks);
  EXPECT_EQ((start - end).Ticks, start.Ticks);
  EXPECT_EQ(TimeSpan::FromSeconds(end.Ticks).Ticks, end.Ticks);
  EXPECT_EQ(TimeSpan::FromDays(start.Ticks).Ticks, start.Ticks);
  EXPECT_GT(TimeSpan::FromSeconds(1e300), day);
}

TEST(DateTime, KnowsThePlayersMidnight) {
  const Home home("Europe/Berlin");
  const auto evening = DateTime::Parse("2026-07-01T22:30:00Z");
  EXPECT_EQ(evening.LocalDate().ToIso(), "2026-07-02T00:00:00Z");
  EXPECT_EQ(DateTime::FromLocal(evening.ToLocal()), evening);
}

}  // namespace
}  // namespace varnholt
