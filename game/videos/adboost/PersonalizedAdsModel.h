#pragma once
#include "base/logging/IMVPLogger.h"
#include "base/reactive/Subject.h"
#include "base/time/WallClock.h"
#include "game/player/privacy/AdvertiserIdentifierService.h"
#include "game/reports/analytics/IAnalyticsBus.h"
#include "game/videos/adboost/PersonalizedAdsSavegame.h"
#include "packages/dataprivacy/IDataPrivacyService.h"
#include "platform/tracking/IRequestTrackingService.h"

namespace varnholt {

// Some phones ask their player only once whether a game may follow them to other apps. So the game explains
// it first, up to four times and never twice a day, and lets the phone ask when the player is ready.
class PersonalizedAdsModel final {
 public:
  struct Surroundings {
    PersonalizedAdsSavegame& Savegame;
    IRequestTrackingService& Tracking;
    IAdvertiserIdentifierService& AdvertiserId;
    const IDataPrivacyService& Privacy;
    IAnalyticsBus& Bus;
    const WallClock& Clock;
    IMVPLogger& Log;
  };
  PersonalizedAdsModel(IDisposer& life, const Surroundings& around) : _life(life), _around(around) {
    around.Clock.KeepPast(life, [&shown = around.Savegame.LastShownTimestamp](const ClockChange& change) {
      shown = change.Past(shown);
    });
  }

  bool ShouldShowPanel() const;
  void UseCalmMoment();  // the player has a moment for it
  void ShowNativePanel();
  const Observable<Unit>& TriggerPanelOpen() const { return _triggerPanelOpen; }

 private:
  using Status = AppTrackingAuthorizationStatus;
  void OnResolveTracking(Status status);
  void Report(Status status);

  IDisposer& _life;
  const Surroundings& _around;
  Subject<Unit> _triggerPanelOpen;
};

}  // namespace varnholt
