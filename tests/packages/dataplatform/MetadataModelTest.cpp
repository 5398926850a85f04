#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/reactive/Disposer.h"
#include "base/records/JsonRecord.h"
#include "packages/dataplatform/metadata/DeviceCulture.h"
#include "packages/dataplatform/metadata/InstallationDataStore.h"
#include "packages/dataplatform/metadata/MetadataModel.h"
#include "packages/promises/Promise.h"
#include "tests/support/Logs.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;

struct Client final : IClientMetadata {
  Known GameBackendId() const override { return savegame; }
  Known NubeloId() const override { return ""; }
  Known SavegameId() const override { return savegame; }
  Known GooglePlayId() const override { return ""; }
  Known AppleGameCenterId() const override { return ""; }
  Known SocialSdkId() const override { return ""; }
  Known AppId() const override { return "varnholt"; }
  Known AppBuildNumber() const override { return version; }
  Known BuildHash() const override { return ""; }
  Known MobileAdvertiserId() const override { return ""; }
  Known TreskToken() const override { return ""; }
  Known DataPlatformVersion() const override { return "1.0.0"; }
  Known BillingCountry() const override { return ""; }
  Known savegame, version = "1.7.0";
};
struct Device final : IDeviceMetadata {
  Known DeviceId() const override { return "device"; }
  Known DeviceLanguage() const override { return "en"; }
  Known GameLanguage() const override { return "en"; }
  Known BundleIdentifier() const override { return "com.varnholt"; }
  Known OperatingSystem() const override { return "Android"; }
  Known OperatingSystemVersion() const override { return "14"; }
  Known DeviceModel() const override { return "phone"; }
  Known Resolution() const override { return "1080x1920"; }
  std::int64_t RamSizeMb() const override { return 4000; }
  DateTime CurrentTimeUtc() const override { return {}; }
  Known CurrentTimeZone() const override { return "UTC"; }
  bool OnWifi() const override { return true; }
};
struct Attribution final : IAttributionMetadata {
  std::optional<bool> Organic() const override { return true; }
  Known MediaSource() const override { return ""; }
  Known Id() const override { return id; }
  Known id;
};
struct Connectivity final : IConnectivityMetaData {
  const IReadOnlyReactiveProperty<bool>& IsAvailable() const override { return available; }
  ReactiveProperty<bool> available{true};
};
struct Geography final : IGeoClient {
  explicit Geography(const DateTime& now) : now(now) {}
  IPromise<GeoResult> GetGeoData() override {
    ++asked;
    return Promise::Resolve(GeoResult{country, now});
  }
  std::string country = "DE";
  const DateTime& now;
  int asked = 0;
};
class MetadataModelTest : public testing::Test {
 protected:
  MetadataModel& Start() {
    _model.emplace(_life, _around);
    return *_model;
  }
  void Sleep(std::int64_t hours) { _now = _now + TimeSpan::FromSeconds(hours * 3600); }
  // The country at installation, and now.
  std::string Countries() {
    return _installation.CountryCode().value_or("-") + " " + _installation.CurrentCountryCode().value_or("-");
  }
  EventDto Event(bool excludeMetadata = false) {
    EventDto event("Sailed", {}, excludeMetadata);
    _model->Populate(event);
    _model->UpdateEssential(event);
    return event;
  }

  const TestFolder _folder;
  DateTime _now = DateTime::Parse("2026-03-01T09:00:00Z");
  Scheduler _scheduler{[this] { return _now; }};
  Disposer _life;
  PreferenceStore _store{_folder / "preferences.json"};
  PlayerPrefsManager _prefs{_store};
  InstallationDataStore _installation{_prefs};
  Client _client;
  Device _device;
  Attribution _attribution;
  Connectivity _connectivity;
  Geography _geo{_now};
  Silence _log;
  Worker _worker{_scheduler};
  FPSProvider _frames{[] { return 0.f; }};
  StorageStats _storage{_life, _worker, _log, _folder, [] { return std::vector<std::int64_t>(); }};
  MetadataModel::Surroundings _around{_client, _device, _attribution, _installation, _connectivity,
                                      _geo,    _frames, _storage,     _scheduler};
  std::optional<MetadataModel> _model;
};

TEST_F(MetadataModelTest, IsCompleteOnceNineThingsAreKnown) {
  MetadataModel& model = Start();
  EXPECT_THAT(model.IncompleteProperties().Value(), ElementsAre("GameBackendId", "AttributionId"));
  EXPECT_FALSE(model.Complete().Value());
  model.SetAllowIncompleteMetadata(true);
  EXPECT_TRUE(model.Complete().Value());
  model.SetAllowIncompleteMetadata(false);
  EXPECT_FALSE(model.Complete().Value());

  EventDto early = Event();
  _client.savegame = "island";
  _attribution.id = "somebody";
  model.CheckComplete();
  EXPECT_TRUE(model.Complete().Value());
  EXPECT_THAT(model.IncompleteProperties().Value(), IsEmpty());

  early.DeviceId = "another phone";
  model.UpdateEssential(early);
  EXPECT_EQ(early.GameBackendId, "island") << "what was missing is filled in";
  EXPECT_EQ(early.DeviceId, "another phone") << "what was known stays";
}

TEST_F(MetadataModelTest, TellsLittleWhereNothingShallBeTold) {
  Start();
  _client.savegame = "island";
  const EventDto bare = Event(true), whole = Event();
  EXPECT_EQ(bare.AppId, "varnholt");
  EXPECT_TRUE(bare.HasNetworkConnectivity);
  EXPECT_EQ(bare.GameBackendId, "island");
  EXPECT_FALSE(bare.SavegameId || bare.DeviceModel || bare.SequenceNumber);
  EXPECT_EQ(bare.TechnicalHealth.Text, "null");
  EXPECT_EQ(whole.SequenceNumber, 0);
  EXPECT_EQ(whole.SavegameId, "island");
  EXPECT_THAT(whole.TechnicalHealth.Text, testing::StartsWith(R"({"FramesPerSecond":0.0,"AllocatedRamMb":)"));
}

TEST_F(MetadataModelTest, AsksTheLastOfThoseWhoKnowTheSame) {
  struct Island final : IProgressMetadataService {
    explicit Island(int docks) : docks(docks) {}
    JsonText GetProgressMetadata() const override { return AsJson(docks); }
    const int docks;
  } first(1), second(2);
  Start().AddOrReplaceProvider(first);
  EXPECT_EQ(Event().Progress.Text, "1");
  _model->AddOrReplaceProvider(second);
  EXPECT_EQ(Event().Progress.Text, "2");
  EXPECT_EQ(Event(true).Progress.Text, "null");
  EXPECT_EQ(Event().ABTestMetadata.Text, "null");
}

TEST_F(MetadataModelTest, KeepsTheFirstVersionAndTheFirstDay) {
  Start();
  const DateTime first = _now;
  Sleep(100);
  _client.version = "1.8.0";
  Start();
  EXPECT_EQ(_installation.VersionAtInstall(), "1.7.0");
  EXPECT_EQ(_installation.InstallTime(), first);
}

TEST_F(MetadataModelTest, AsksForTheCountryOnlyWhenItMayAndSeldom) {
  Start();
  EXPECT_EQ(Countries(), DeviceCulture().Region + " " + DeviceCulture().Region);
  EXPECT_EQ(_geo.asked, 0);
  _model->AllowGeoClientCall();
  EXPECT_EQ(Countries(), "DE DE") << "the phone had only guessed";
  _geo.country = "FR";
  Sleep(47);
  Start().AllowGeoClientCall();
  EXPECT_EQ(_geo.asked, 1);
  Sleep(2);
  Start().AllowGeoClientCall();
  EXPECT_EQ(Countries(), "DE FR");
}

TEST_F(MetadataModelTest, AsksAgainWhenNobodyKnewTheCountry) {
  const std::string guess = DeviceCulture().Region;
  _geo.country = IpGeolocationClient::K_errorCountryCode;
  Start().AllowGeoClientCall();
  EXPECT_EQ(Countries(), guess + " " + guess);
  _geo.country = "DE";
  Start().AllowGeoClientCall();
  EXPECT_EQ(Countries(), "DE DE");
  _geo.country = IpGeolocationClient::K_errorCountryCode;
  Sleep(49);
  Start().AllowGeoClientCall();
  EXPECT_EQ(Countries(), "DE DE") << "what is known stays";
  _geo.country = "FR";
  Start().AllowGeoClientCall();
  EXPECT_EQ(Countries(), "DE FR");

  // Earlier versions kept it as if it were a country when nobody knew one.
  for (const char* nowhere :
       {IpGeolocationClient::K_errorCountryCode, IpGeolocationClient::K_unknownCountryCode}) {
    _installation.SetCountryCode(nowhere);
    Start().AllowGeoClientCall();
    EXPECT_EQ(Countries(), "FR FR");
    _installation.SetCountryCode(nowhere);
    _geo.country = nowhere;
    Start().AllowGeoClientCall();
    EXPECT_EQ(Countries(), guess + " " + guess);
    _geo.country = "FR";
  }
}

}  // namespace
}  // namespace varnholt
