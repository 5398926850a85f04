/*
 * Registers the partner services in two contexts: the services themselves in the root, and what
 * reports from a running game in the game's context.
 */
#include "game/reports/partners/PartnersInstaller.h"

#include "base/container/Context.h"
#include "game/player/privacy/AdvertiserIdentifierService.h"
#include "game/reports/partners/AttributionCustomEventsModel.h"
#include "game/reports/partners/CrashReportingService.h"
#include "game/reports/partners/SocialSdkService.h"

namespace varnholt {

void InstallPartners(Context& root) {
  root.Single<AttributionCallbackTracker>();
  root.Single<AttributionService>();
  root.Single<AttributionAnalyticsProvider>();
  // Its constructor begins the wait for consent, so it has to be built without being asked for.
  root.Single<CrashReportingService>().AtOnce();
  root.Single<SocialSdkService>();
  root.Single<AdvertiserIdentifierService>();
}

void InstallPartnerEvents(Context& game) {
  game.Single<AttributionCustomEventsModel>();
  game.Single<CrashReportsOfTheIsland>().AtOnce();
}

}  // namespace varnholt
