/*
 * Registers the boost's model with the savegame context, and its texts, tutorial, panel and
 * building with the game context. The panel that asks about personalised ads is added only on
 * platforms other than Android.
 */
#include "game/videos/adboost/AdBoostInstaller.h"

#include "base/container/Context.h"
#include "game/shell/BuildKind.h"
#include "game/videos/adboost/AdBoostBuildingController.h"
#include "game/videos/adboost/AdBoostPanelController.h"
#include "game/videos/adboost/PersonalizedAdsPanelController.h"

namespace varnholt {

void InstallAdBoost(Context& savegame) { savegame.Single<AdTimedBoostModel>(); }

void InstallAdBoostViews(Context& game) {
  game.Single<AdBoostTexts>();
  game.Single<AdBoostTutorial>();
  game.Single<AdBoostButtonControllerService>();
  game.Single<AdBoostPanelView>();
  game.Single<AdBoostPanelController>();
  game.Single<AdBoostBuildingView>();
  game.Single<AdBoostBuildingController>();
  // Whatever is registered below this line is absent on Android, so parts for all platforms belong
  // above it. BuildKind must already be available in the context.
  if (game.Get<BuildKind>().Platform == RuntimePlatform::Android) return;  // these don't ask about tracking
  game.Single<PersonalizedAdsModel>();
  game.Single<PersonalizedAdsPanelView>();
  game.Single<PersonalizedAdsPanelController>();
}

}  // namespace varnholt
