#include "base/app/CheckSubContext.h"
#include "engine/storage/PlayerPrefsService.h"
#include "game/economy/StatisticsPersistence.h"
#include "game/fleet/docks/DocksModelPool.h"
#include "game/reports/partners/AttributionCustomEventsModel.h"
#include "packages/dataprivacy/DataPrivacyService.h"
#include "tests/support/FleetGame.h"
#include "tests/support/Logs.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;

// What the attribution SDK hears of a player's way.
class AttributionEventsTest : public FleetGame {
 protected:
  // From a start of the game on.
  void Listen(bool consent = true) {
    _partners = std::make_unique<Context>("Partners", _game.get());
    BindDisposers(*_partners);
    _partners->Instance(_preferences);
    _partners->Instance(_settings);
    _partners->Instance(_settings.Privacy);
    _partners->Instance<ILogger>(_packageLog);
    _partners->Single<BuildKind>();
    _partners->Single<NativeDeviceId>();
    _partners->Single<PlayerPrefsService>().As<IPlayerPrefs>();
    _partners->Single<DataPrivacyStorage>();
    _partners->Single<CachedDataPrivacyAnalyticsEventBus>();
    _partners->Single<DataPrivacyService>();
    _partners->Single<AttributionSdk>();
    _partners->Single<AttributionCallbackTracker>();
    _partners->Single<AttributionService>();
    _partners->Single<AttributionAnalyticsProvider>();
    _partners->Single<AttributionCustomEventsModel>();
    _partners->Get<DataPrivacyService>().SetConsentStatus(DataPrivacyRegulation::GDPR,
                                                          {{_settings.Privacy.Attribution, consent}}, false);
    _partners->Start();
  }
  std::vector<std::string> Heard() {  // since the last time
    constexpr std::string_view kSent = "SendEvent ";
    std::vector<std::string> names;
    const auto& lines = _partners->Get<AttributionSdk>().Calls.Lines();
    for (; _read < lines.size(); ++_read)
      if (const std::string& line = lines[_read]; line.starts_with(kSent))
        names.push_back(line.substr(kSent.size(), line.find(' ', kSent.size()) - kSent.size()));
    return names;
  }
  void BuyDocks(int count) {
    SetCash(1e15);
    while (count-- > 0) Get<DocksModelPool>().BuyDock();
  }
  void WatchVideos(int count) {
    while (count-- > 0) Get<StatisticsPersistence>().IncreaseAdWatchedCount();
  }

  NothingToLog _packageLog;
  const TestFolder _folder;
  PreferenceStore _preferences{_folder / "preferences.json"};
  PlatformSettings _settings;
  std::unique_ptr<Context> _partners;
  std::size_t _read = 0;
};

TEST_F(AttributionEventsTest, TellOfTheFirstDocksAndVideos) {
  BuyDocks(5);
  WatchVideos(9);
  Listen();
  EXPECT_THAT(Heard(), ElementsAre("dock_bought_06")) << "what the savegame has reached";
  BuyDocks(2);
  EXPECT_THAT(Heard(), ElementsAre("dock_bought_07"));
  WatchVideos(2);
  EXPECT_THAT(Heard(), ElementsAre("qx_ad_watched", "ads_watched_010", "qx_ad_watched"));
}

TEST_F(AttributionEventsTest, ArentToldWithoutConsent) {
  BuyDocks(4);
  Listen(false);
  WatchVideos(10);
  EXPECT_THAT(Heard(), IsEmpty());
}

}  // namespace
}  // namespace varnholt
