#include <gtest/gtest.h>
#include <unistd.h>

#include "engine/loop/NotificationTray.h"
#include "engine/storage/Files.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

const DateTime kMorning = DateTime::Parse("2026-03-01T09:00:00Z");

TEST(NotificationTrayTest, KeepsWhatWaitsUntilAProgramRunsAtItsTime) {
  const TestFolder folder;
  PreferenceStore preferences(folder / "preferences.json");
  {
    NotificationTray tray(preferences, {});
    for (const int hour : {3, 1, 2})
      tray.Schedule({std::to_string(hour), "Old", "", "", kMorning + TimeSpan::FromSeconds(hour * 3600)});
    tray.Schedule({"3", "New", "", "", kMorning + TimeSpan::FromSeconds(3 * 3600)});
  }
  NotificationTray tray(preferences, {});
  tray.DropMissed(kMorning + TimeSpan::FromSeconds(3600));
  tray.ShowDue(kMorning + TimeSpan::FromSeconds(2 * 3600 - 1));
  EXPECT_FALSE(tray.TakeShown());
  tray.ShowDue(kMorning + TimeSpan::FromDays(1));
  EXPECT_EQ(tray.TakeShown()->Id, "2");
  EXPECT_EQ(tray.TakeShown()->Title, "New");
  EXPECT_FALSE(tray.TakeShown());
}

TEST(NotificationTrayTest, TheDesktopGetsTheWordsAsTheyAre) {
  const TestFolder folder;
  PreferenceStore preferences(folder / "preferences.json");
  const std::string said = (folder / "said").string(), title = "--help $(touch " + said + ") \"";
  NotificationTray tray(preferences,
                        {"/bin/sh", "-c", R"(printf '%s|%s' "$1" "$2" > "$0.new"; mv "$0.new" "$0")", said});
  tray.Schedule({"1", title, "Text; text", "", kMorning});
  tray.ShowDue(kMorning);
  for (int i = 0; i < 200 && !std::filesystem::exists(said); ++i) usleep(10'000);
  EXPECT_EQ(ReadFile(said), title + "|Text; text");
}

}  // namespace
}  // namespace varnholt
