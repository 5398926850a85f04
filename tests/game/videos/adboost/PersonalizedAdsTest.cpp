#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/app/ReactiveDispatcher.h"
#include "base/reactive/Disposer.h"
#include "game/videos/adboost/PersonalizedAdsModel.h"
#include "packages/dataprivacy/DataPrivacyService.h"
#include "packages/promises/Promise.h"
#include "tests/support/EventSdk.h"
#include "tests/support/Logs.h"
#include "tests/support/Reports.h"

namespace varnholt {
namespace {

using testing::ElementsAre;
using Status = AppTrackingAuthorizationStatus;

struct Phone final : IRequestTrackingService, IAdvertiserIdentifierService {
  IPromise<Status> RequestTracking() override {
    ++asked;
    return Promise::Resolve(answer);
  }
  Status CurrentStatus() const override { return status; }
  const IReadOnlyReactiveProperty<std::string>& AdvertisingId() const override { return id; }
  IPromise<std::string> GetAdvertisementIdentifierAsync() override {
    return Promise::Reject<std::string>(Exception::Make<std::runtime_error>("it has none"));
  }
  Status status = Status::NotDetermined, answer = Status::Authorized;
  int asked = 0;
  ReactiveProperty<std::string> id;
};
class PersonalizedAds : public testing::Test {
 protected:
  PersonalizedAds() {
    _model.TriggerPanelOpen().Subscribe(_life, [this] { ++_explained; });
  }

  Disposer _life;
  DateTime _now = DateTime::Parse("2026-03-01T09:00:00Z");
  Scheduler _scheduler{[this] { return _now; }};
  ReactiveDispatcher _dispatcher;
  const WallClock _clock{_scheduler, _dispatcher, _life};
  PreferenceStore _preferences{"preferences.json"};  // never written
  LogLines _log;
  EventSdk _sdk;
  DataPrivacyStorage _storage{_preferences, _log};
  CachedDataPrivacyAnalyticsEventBus _bus{_sdk, {}};
  DataPrivacyService _privacy{_storage, _bus, {}};
  PersonalizedAdsSavegame _savegame;
  Phone _phone;
  Reports _reports;
  PersonalizedAdsModel::Surroundings _around{_savegame, _phone, _phone, _privacy, _reports, _clock, _log};
  PersonalizedAdsModel _model{_life, _around};
  int _explained = 0;
};

TEST_F(PersonalizedAds, AreExplainedFourTimesADayApartBeforeThePhoneAsks) {
  for (int day = 1; day <= 4; ++day) {
    _model.UseCalmMoment();
    EXPECT_EQ(_explained, day);
    _now = _now + TimeSpan::FromDays(1);
    _model.UseCalmMoment();
    EXPECT_EQ(_explained, day) << "it is no more than a day";
    _now = _now + TimeSpan{1};
  }
  EXPECT_EQ(_phone.asked, 0);
  _model.UseCalmMoment();
  EXPECT_EQ(_explained, 4);
  EXPECT_EQ(_phone.asked, 1);
  EXPECT_THAT(_reports.events, ElementsAre(testing::HasSubstr(R"("State":"Authorized")")))
      << "also without a number of the device";
  EXPECT_THAT(_reports.events[0], testing::HasSubstr(R"("Context":{"PanelShownAmount":4)"));

  _now = _now + TimeSpan::FromDays(30);
  _model.UseCalmMoment();
  EXPECT_EQ(_phone.asked, 1) << "never again on this island";
}

TEST_F(PersonalizedAds, AreLeftToThePhoneThatHasDecided) {
  for (const auto& [status, isDue] : {std::pair(Status::Error, true),
                                      {Status::NotDetermined, true},
                                      {Status::Restricted, false},
                                      {Status::Denied, true},
                                      {Status::Authorized, false},
                                      {Status::NotIos14, false}}) {
    _phone.status = status;
    EXPECT_EQ(_model.ShouldShowPanel(), isDue) << EnumHelper<Status>::NameOf(status);
  }
}

TEST_F(PersonalizedAds, ReportOnlyWhatThePlayerDecided) {
  _phone.answer = Status::Restricted;
  _model.ShowNativePanel();
  EXPECT_THAT(_reports.events, ElementsAre());
  EXPECT_THAT(_log.lines, ElementsAre("Restricted access"));
  _phone.answer = Status::Denied;
  _model.ShowNativePanel();
  EXPECT_THAT(_reports.events, ElementsAre(testing::HasSubstr(R"("State":"Denied")")));
}

}  // namespace
}  // namespace varnholt
