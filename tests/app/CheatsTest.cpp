#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <sstream>

#include "tests/app/GameOnPhone.h"
#include "tests/support/ExpectErrors.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

using testing::HasSubstr;
using testing::Not;

std::string Try(IGame& game, const std::string& option, const std::string& value) {
  try {
    return game.Cheat(option, value);
  } catch (const std::exception& error) {
    return error.what();
  }
}

// All that the console has, in its order: each value before the keys that make use of it.
std::vector<std::string> Options(IGame& game) {
  std::istringstream known(Try(game, "?", ""));
  std::vector<std::string> options;
  for (std::string line; std::getline(known, line);)
    if (line.starts_with("  ")) options.push_back(line.substr(2));
  return options;
}

// Testers mistype. Whatever stands in a field when they press the next key, they are told what is wrong with
// it, or the game goes on with it, also after its next start.
TEST(CheatsTest, TakeAnyNumber) {
  for (const char* number : {"-1e308", "1e308", "-2147483649", "-1", "999"}) {
    SCOPED_TRACE(number);
    const TestFolder folder;
    GameOnPhone phone(folder);
    const auto play = [&phone] {
      for (int frame = 0; frame < 5; ++frame) phone.device.Frame(0.1);
    };
    play();
    const std::vector<std::string> options = Options(phone.device.Playing());
    ASSERT_GT(options.size(), 50u);
    for (const std::string& option : options) {
      // The first log errors on purpose, the others open panels without the occasion that some of them need.
      if (option.starts_with("CrashReport") || option.starts_with("PanelsCheats")) continue;
      SCOPED_TRACE(option);
      const ExpectErrors errors;
      const std::string answer = Try(phone.device.Playing(), option, number);
      play();
      EXPECT_THAT(answer, Not(HasSubstr("::")));
      for (const std::string& error : errors.Texts()) EXPECT_THAT(error, Not(HasSubstr("::")));
    }
    phone.device.Restart();
    play();
  }
}

}  // namespace
}  // namespace varnholt
