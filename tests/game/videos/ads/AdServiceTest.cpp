#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/container/Context.h"
#include "tests/support/Logs.h"
#include "tests/support/VideosAtHand.h"

namespace varnholt {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using enum RewardedVideoPlacement;
using enum RewardedVideoState;

class AdServiceTest : public testing::Test {
 protected:
  AdServiceTest() {
    _root.Instance<Scheduler>(_engine.scheduler);
    _root.Instance<IDispatcher>(_engine.dispatcher);
    _root.Instance<IMVPLogger>(_log);
    _videos.Install(_root, _engine);
  }
  void Start() {
    _root.Start();
    _ads = &_root.Get<IAdService>();
    _ads->AdWatchedCallback().Subscribe(_life, [this] { _told.push_back("watched"); });
    _ads->AdProcessedCallback().Subscribe(_life, [this] { _told.push_back("processed"); });
  }
  void Wait(double seconds) {
    for (int frames = static_cast<int>(seconds * 10 + 0.5); frames > 0; --frames) _engine.Frame(0.1);
  }
  void Ask(RewardedVideoPlacement placement = EnergyAd) {
    _ads->PlayRewardedVideo(placement, _life, [this](RewardedVideoResult result) {
      _told.push_back(result == RewardedVideoResult::Finished ? "reward" : "failed");
    });
    Wait(0.2);
  }
  bool IsStill() const { return _engine.scheduler.TimeScale() == 0 && _videos.speaker.muted; }
  void ExpectTheGameGoesOn() {
    EXPECT_EQ(_engine.scheduler.TimeScale(), 1);
    EXPECT_FALSE(_videos.speaker.muted);
    EXPECT_FALSE(_videos.indicator.shown);
    EXPECT_FALSE(_ads->ShowingVideo());
  }

  DateTime _now = DateTime::Parse("2026-03-01T09:00:00Z");
  Engine _engine{[this] { return _now; }};
  LogLines _log;
  VideosAtHand _videos;
  Context _root{"GameRoot"};
  Disposer _life;
  IAdService* _ads = nullptr;
  std::vector<std::string> _told;
};

TEST_F(AdServiceTest, PaysOnceForAVideoThatWasWatchedToItsEnd) {
  Start();
  Wait(3);
  ASSERT_EQ(_ads->VideoState().Value(), Ready);
  Ask();
  Ask();  // a second finger
  EXPECT_EQ(_videos.audience.watching, "EnergyAd");
  EXPECT_TRUE(IsStill());
  EXPECT_TRUE(_ads->ShowingVideo());
  EXPECT_THAT(_told, IsEmpty());

  _videos.audience.reaction.onEnd();
  EXPECT_THAT(_told, ElementsAre("reward", "watched", "processed"));
  EXPECT_TRUE(IsStill()) << "the video is still on the screen";
  _videos.audience.reaction.onClose();
  ExpectTheGameGoesOn();
  EXPECT_THAT(_videos.reports.events,
              ElementsAre(AllOf(HasSubstr(R"("AdPlacement":"EnergyAd")"), HasSubstr("TestNetwork"))));
  EXPECT_EQ(_ads->VideoState().Value(), Refreshing);
  Wait(3);
  EXPECT_EQ(_ads->VideoState().Value(), Ready) << "the next one";
}

TEST_F(AdServiceTest, PaysNothingToWhoLeaves) {
  Start();
  Wait(3);
  Ask();
  _videos.audience.reaction.onClose();
  EXPECT_THAT(_told, IsEmpty());
  ExpectTheGameGoesOn();
  Wait(3);
  Ask();
  _videos.audience.reaction.onEnd();
  EXPECT_THAT(_told, ElementsAre("reward", "watched", "processed")) << "for the second alone";
}

TEST_F(AdServiceTest, GoesOnWhenAVideoFails) {
  Start();
  Ask();
  EXPECT_THAT(_told, ElementsAre("failed")) << "there is none yet";
  EXPECT_THAT(_log.lines, ElementsAre("Trying to show Rewarded Video when it's not ready! EnergyAd"));
  ExpectTheGameGoesOn();

  Wait(3);
  _root.Get<TestAdNetwork>().FailsToDisplay = true;
  int granted = 0;
  _ads->PlayRewardedVideoAndGrantOnFail(AdBoost, _life, [&granted] { ++granted; });
  Wait(0.2);
  EXPECT_EQ(granted, 1);
  ExpectTheGameGoesOn();
  Wait(3);
  EXPECT_EQ(_ads->VideoState().Value(), Ready);
}

TEST_F(AdServiceTest, TellsWhyThereIsNone) {
  _videos.SetOnline(false);
  Start();
  EXPECT_EQ(_ads->VideoState().Value(), NoInternet);
  auto& network = _root.Get<TestAdNetwork>();
  network.HasNoFill = true;
  _videos.SetOnline(true);
  EXPECT_EQ(_ads->VideoState().Value(), Refreshing);
  Wait(9.8);
  EXPECT_EQ(_ads->VideoState().Value(), Refreshing);
  Wait(0.4);
  EXPECT_EQ(_ads->VideoState().Value(), Failed);
  network.HasNoFill = false;
  Wait(7);  // it has gone on trying
  EXPECT_EQ(_ads->VideoState().Value(), Ready);
  _videos.SetOnline(false);
  EXPECT_EQ(_ads->VideoState().Value(), NoInternet) << "also with one at hand";

  _ads->NoAdsModeEnabled().Set(true);
  EXPECT_EQ(_ads->VideoState().Value(), Ready);
  Ask();
  EXPECT_THAT(_told, ElementsAre("reward", "processed")) << "and nothing was watched";
  EXPECT_EQ(_videos.audience.watching, "");
  _ads->NoAdsModeEnabled().Set(false);
  EXPECT_EQ(_ads->VideoState().Value(), NoInternet);
}

TEST_F(AdServiceTest, TellsAdvertisersOnlyWhatThePlayerAllows) {
  _videos.privacy.disabled = true;
  Start();
  Wait(3);
  const auto& network = _root.Get<TestAdNetwork>();
  EXPECT_FALSE(network.IsInitialized().Value()) << "they don't even hear of this device";
  const struct {
    bool consent;
    DataPrivacyRegulation regulation;
    const char* heard;
  } cases[] = {{true, DataPrivacyRegulation::GDPR, "SetHasUserConsent True\nSetDoNotSell False"},
               {false, DataPrivacyRegulation::GDPR, "SetHasUserConsent False\nSetDoNotSell True"},
               {false, DataPrivacyRegulation::CCPA, "SetHasUserConsent True\nSetDoNotSell True"}};
  for (const auto& [consent, regulation, heard] : cases) {
    _videos.privacy.disabled = false;
    _videos.privacy.consent = consent;
    _videos.privacy.regulation = regulation;
    _videos.privacy.changed.OnNext();
    Wait(3);
    EXPECT_THAT(network.Calls.Last(5), HasSubstr(heard));
  }
  EXPECT_EQ(_ads->VideoState().Value(), Ready);
}

}  // namespace
}  // namespace varnholt
