#include "game/reports/analytics/AnalyticsInstaller.h"

#include "base/container/Context.h"
#include "game/player/cloudsave/UiInteractionEventBus.h"
#include "game/player/cloudsave/UiInteractionPayloadFactory.h"
#include "game/reports/analytics/AnalyticsBus.h"
#include "game/reports/analytics/DataSdkAnalytics.h"
#include "game/reports/analytics/Diary.h"

namespace varnholt {

void InstallAnalytics(Context& root) {
  root.Single<Diary>();
  root.Single<RewardTypeSubtypeFetcher::Sources>();
  root.Single<RewardTypeSubtypeFetcher>();
  root.Single<ProgressionMilestonePayloadFactory>();
  root.Single<EconomyTransactionPayloadFactory>();
  root.Single<DataSdkAnalytics>();
  root.Single<AnalyticsBus>();
  root.Single<UiInteractionEventBus>();
  root.Single<UiInteractionPayloadFactory>();
}

}  // namespace varnholt
