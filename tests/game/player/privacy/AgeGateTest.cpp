#include <gmock/gmock.h>

#include "base/logging/DefaultLogger.h"
#include "game/player/privacy/DataPrivacyAgeGatePromptController.h"
#include "tests/support/EventSdk.h"
#include "tests/support/PanelsOnScreen.h"

namespace varnholt {
namespace {

using testing::ElementsAre;

class AgeGate : public PanelsOnScreen {
 protected:
  AgeGate() {
    _game.Instance(_preferences);
    _game.Instance(_addresses);
    _game.Instance(_config);
    _game.Instance<IDataPlatformSdk>(_sdk);
    _game.Single<DefaultLogger>();
    _game.Single<DataPrivacyStorage>();
    _game.Single<CachedDataPrivacyAnalyticsEventBus>();
    _game.Single<DataPrivacyService>();
    _game.Single<DataPrivacyAgeGatePromptView>();
    _game.Single<DataPrivacyAgeGatePromptController>();
  }
  void Open() {
    _game.Get<CachedDataPrivacyAnalyticsEventBus>().SetCacheEventsOnly(false);
    _game.Get<DataPrivacyAgeGatePromptController>().WaitForAgeConsent().Then(
        [this](std::int32_t age) { _passedWith = age; });
    Wait(0.4);
  }
  Node& Find(const char* name) { return *_engine.stage.Find(name); }
  void ChooseAge(float age) { Find("AgeSlider").Get<Slider>()->SetValue((age + 0.5f) / 80); }

  PreferenceStore _preferences{"preferences.json"};  // never written
  AddressOpener _addresses{std::vector<std::string>{}};
  DataPrivacyConfig _config;
  EventSdk _sdk;
  std::optional<std::int32_t> _passedWith;
};

std::string Milestone(const std::string& what) { return R"(now: {"DataPrivacyMilestone":")" + what + '"'; }

TEST_F(AgeGate, LetsNobodyPastWhoIsTooYoungAndNoticesSecondThoughts) {
  Open();
  Tap("DisabledConfirmButton");
  ChooseAge(15);
  Tap("DisabledConfirmButton");
  EXPECT_FALSE(Sees("ConfirmButton"));
  ChooseAge(16);
  EXPECT_EQ(Reads("AgeText"), "16");
  Wait(0.5);
  Tap("ConfirmButton");
  EXPECT_EQ(_passedWith, 16);
  EXPECT_THAT(_sdk.events,
              ElementsAre(Milestone("ConfirmAttempFailed") + R"(,"AgeAttempt":0,"AttemptCounter":1})",
                          Milestone("ConfirmAttempFailed") + R"(,"AgeAttempt":15,"AttemptCounter":2})",
                          Milestone("AgeInfoModifiedAfterDisabledConfirmTried") + "}"));
  Wait(0.2);
  EXPECT_FALSE(Sees("DataPrivacyAgeGatePromptView"));
}

TEST_F(AgeGate, TellsOnlyTheFirstTouchOfItsSlider) {
  Open();
  const Node& slider = Find("AgeSlider");
  const Vec2 middle =
      slider.OnCanvas()->ToScreen()(slider.ToCanvas()(slider.Area().min + slider.Size() * 0.5f));
  _engine.events.Down(0, middle);
  _engine.events.Move(0, middle + Vec2{100, 0}, 0.1);
  _engine.events.Up(0, middle + Vec2{100, 0});
  EXPECT_THAT(_sdk.events, ElementsAre(Milestone("SliderTouched") + "}")) << "most people drag it";
  for (int touch = 0; touch < 3; ++touch) Tap("AgeSlider");
  EXPECT_THAT(_sdk.events, ElementsAre(Milestone("SliderTouched") + "}"));
}

TEST_F(AgeGate, WantsBothBoxesAndNoAge) {
  _config.AgeGatePanel = "DataPrivacyAgeGateBoxesView";
  Open();
  Tap("PrivacyPolicyToggle");
  Tap("DisabledConfirmButton");
  EXPECT_THAT(_sdk.events, ElementsAre()) << "there is no age to tell";
  Tap("AboveAgeToggle");
  Tap("ConfirmButton");
  EXPECT_EQ(_passedWith, 0);
  EXPECT_THAT(_sdk.events, ElementsAre(Milestone("AgeInfoModifiedAfterDisabledConfirmTried") + "}"));
}

}  // namespace
}  // namespace varnholt
