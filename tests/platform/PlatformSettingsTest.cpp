/*
 * Reads settings from files that are absent, right or wrong. What no file says keeps its default,
 * and a mistake ends in a RecordError that starts with the file's path and goes on with the member
 * or the place in the text.
 */
#include <gtest/gtest.h>

#include "base/records/RecordError.h"
#include "engine/storage/Files.h"
#include "platform/PlatformSettings.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

TEST(PlatformSettings, SayWhichFileAndMemberAreWrong) {
  const TestFolder folder;
  const auto file = folder / "platform.json";
  EXPECT_TRUE(PlatformSettings::Read(file).Network.LoopbackCounts) << "there is no file";
  // The default is true, so only false can prove that the file was read.
  WriteFile(file, R"({"Network": {"LoopbackCounts": false}})");
  EXPECT_FALSE(PlatformSettings::Read(file).Network.LoopbackCounts);

  // A wrong type and an unknown name are told by member, a number that doesn't fit by position:
  // column 17 is the last digit of 1e999, counted from 1.
  const std::pair<const char*, const char*> cases[] = {
      {R"({"Network": {"LoopbackCounts": "yes"}})",
       R"(Network.LoopbackCounts: expected true or false, found "yes")"},
      {R"({"Network": {"Loopback": true}})", R"(Network: "Loopback" is unknown)"},
      {R"({"Network": 1e999})", "line 1, column 17: the number is too large"},
  };
  for (const auto& [text, error] : cases) {
    WriteFile(file, text);
    try {
      PlatformSettings::Read(file);
      ADD_FAILURE() << text << " was taken";
    } catch (const RecordError& found) {
      EXPECT_EQ(found.what(), file.string() + ": " + error);
    }
  }
}

}  // namespace
}  // namespace varnholt
