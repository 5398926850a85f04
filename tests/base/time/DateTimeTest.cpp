#include <cstdlib>
#include <ctime>
#include <gtest/gtest.h>
#include <stdexcept>

#include "base/time/DateTime.h"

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

TEST(DateTime, KnowsThePlayersMidnight) {
  setenv("TZ", "Europe/Berlin", 1);
  tzset();
  const auto evening = DateTime::Parse("2026-07-01T22:30:00Z");
  EXPECT_EQ(evening.LocalDate().ToIso(), "2026-07-02T00:00:00Z");
  EXPECT_EQ(DateTime::FromLocal(evening.ToLocal()), evening);
  setenv("TZ", "UTC", 1);
  tzset();
}

}  // namespace
}  // namespace varnholt
