#include "game/analytics/AnalyticsInstaller.h"

#include "base/container/Context.h"
#include "game/analytics/AnalyticsBus.h"
#include "game/analytics/DataSdkAnalytics.h"
#include "game/analytics/Diary.h"
#include "game/cloudsave/UiInteractionEventBus.h"
#include "game/cloudsave/UiInteractionPayloadFactory.h"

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
