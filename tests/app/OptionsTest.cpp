#include <gtest/gtest.h>
#include <stdexcept>

#include "app/Options.h"

namespace varnholt {
namespace {

TEST(Options, TakesAWholeCommandLine) {
  const Options options = Options::Read({"--headless", "--offline", "--data", "/tmp/island", "--clock",
                                         "2026-03-01T09:00:00Z", "--zone", "UTC", "--seed", "7", "--size",
                                         "1080x2400", "--notch", "96x48", "--script", "-"});
  EXPECT_TRUE(options.headless);
  EXPECT_TRUE(options.offline);
  EXPECT_EQ(options.data, "/tmp/island");
  EXPECT_EQ(options.clock, DateTime::Parse("2026-03-01T09:00:00Z"));
  EXPECT_EQ(options.seed, 7u);
  EXPECT_EQ(options.size, (Vec2{1080, 2400}));
  EXPECT_EQ(options.notch, (Stage::Insets{.bottom = 48, .top = 96}));
  EXPECT_EQ(options.script, "-");
}

TEST(Options, KnowsTheTimeZones) {
  for (const char* zone : {"UTC", "Europe/Berlin", "CET-1CEST"})
    EXPECT_EQ(Options::Read({"--zone", zone}).zone, zone);
}

TEST(Options, SaysWhatItCannotUnderstand) {
  const struct {
    std::vector<std::string> arguments;
    const char* named;
  } cases[] = {{{"--sails"}, "--sails"},
               {{"--seed"}, "--seed"},
               {{"--seed", "x7"}, "x7"},
               {{"--size", "1080"}, "1080"},
               {{"--size", "0x99999"}, "0x99999"},
               {{"--notch", "96x-1"}, "96x-1"},
               {{"--clock", "noon"}, "noon"},
               {{"--zone", "Europe/Atlantis"}, "Europe/Atlantis"},
               {{"--zone", "Mars"}, "Mars"},
               {{"--headless"}, "--script"},
               {{"--backend", "http://harbour.example.org"}, "https"},
               {{"--backend", "127.0.0.1:8090"}, "127.0.0.1:8090"}};
  for (const auto& c : cases) {
    try {
      Options::Read(c.arguments);
      ADD_FAILURE() << c.arguments[0] << " was taken";
    } catch (const std::invalid_argument& error) {
      EXPECT_NE(std::string(error.what()).find(c.named), std::string::npos) << error.what();
    }
  }
}

}  // namespace
}  // namespace varnholt
