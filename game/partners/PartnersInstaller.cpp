#include "game/partners/PartnersInstaller.h"

#include "base/container/Context.h"
#include "game/partners/AttributionCustomEventsModel.h"
#include "game/partners/CrashReportingService.h"
#include "game/partners/SocialSdkService.h"
#include "game/privacy/AdvertiserIdentifierService.h"

namespace varnholt {

void InstallPartners(Context& root) {
  root.Single<AttributionCallbackTracker>();
  root.Single<AttributionService>();
  root.Single<AttributionAnalyticsProvider>();
  root.Single<CrashReportingService>().AtOnce();
  root.Single<SocialSdkService>();
  root.Single<AdvertiserIdentifierService>();
}

void InstallPartnerEvents(Context& game) { game.Single<AttributionCustomEventsModel>(); }

}  // namespace varnholt
