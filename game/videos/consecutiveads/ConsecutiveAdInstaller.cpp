/*
 * Registers the savegame access, the model and the part under rewards as singles.
 */
#include "game/videos/consecutiveads/ConsecutiveAdInstaller.h"

#include "base/container/Context.h"
#include "game/videos/consecutiveads/ConsecutiveAdController.h"
#include "game/videos/consecutiveads/ConsecutiveAdsUnderRewards.h"

namespace varnholt {

void InstallConsecutiveAds(Context& game) {
  game.Single<ConsecutiveAdPersistence>();
  game.Single<ConsecutiveAdModel>();
  // Not a single: a controller is made for each view.
  game.Makes<ConsecutiveAdController>();
  game.Single<ConsecutiveAdsUnderRewards>();
}

}  // namespace varnholt
