/*
 * Plays several runs of the game over one preferences file, to see what the tracker makes of calls
 * that a former run left open. A Session initializes its tracker while it is built, so a report
 * about the past is there before the test makes its first call. Calls and their ends are then
 * matched by key.
 */
#include <gmock/gmock.h>

#include "packages/vessik/VersionDesyncTracker.h"
#include "tests/support/EventSdk.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

// Each run of the game finds what the last one has written down.
struct Session {
  explicit Session(const TestFolder& folder) : preferences(folder / "preferences.json") {
    tracker.Initialize();
  }
  // The order of these members matters: storage refers to preferences, and the tracker to storage
  // and reports, so each must be built before its user and outlive it.
  PreferenceStore preferences;
  VersionSyncStorage storage{preferences};
  EventSdk reports;
  VersionDesyncTracker tracker{{"1.0.0", "2.0.0", "0.0.0"}, storage, reports};
};

TEST(VersionDesyncTracker, ReportsAnUploadThatNeverEnded) {
  const TestFolder folder;
  {
    Session run(folder);
    run.tracker.OnStartCall("/b");
    run.tracker.OnEndCall("/b");
    run.tracker.OnStartCall("/a");
    EXPECT_THAT(run.reports.events, IsEmpty());
  }
  // The first run is over and has left /a with a start but no end: two started, one ended.
  Session run(folder);
  EXPECT_THAT(
      run.reports.events,
      ElementsAre(
          R"({"TotalStarted":2,"TotalEnded":1,"LastFailureLog":"KEY: /a | VAL: START_1",)"
          R"("VessikVersion":"1.0.0","CloudSaveVersion":"2.0.0","CloudSaveDataEventsVersion":"0.0.0"})"));
  // An end without a start is reported at once. It is the second end in all, after that of /b,
  // hence END_2.
  run.tracker.OnEndCall("/c");
  EXPECT_THAT(run.reports.events.back(), HasSubstr("KEY: END_2 | VAL: /c"))
      << "the newest one, which never began";
  run.tracker.OnStartCall("/a");
  run.tracker.OnEndCall("/a");
  EXPECT_EQ(run.storage.CallPairs().size(), 1u) << "tried again, and ended";
}

TEST(VersionDesyncTracker, BeginsAnewWhereItsRecordCannotBeRead) {
  const TestFolder folder;
  // The last text is sound JSON with a count of 3, yet its pair is empty. Nothing of it may be
  // kept, so the count has to be 0 as well.
  for (const char* text : {"gibberish", "null", R"({"CallPairs":{"/a":[]},"TotalStartCount":3})"}) {
    SCOPED_TRACE(text);
    {
      PreferenceStore preferences(folder / "preferences.json");
      preferences.Set("ZudireZavod.Vessik.VersionSyncStorage", text);
      preferences.Flush();
    }
    Session run(folder);
    EXPECT_EQ(run.storage.TotalStartCount(), 0);
    EXPECT_THAT(run.storage.CallPairs(), IsEmpty());
  }
}

}  // namespace
}  // namespace varnholt
