/*
 * Registers the consecutive ads in the game context: the controller through Makes, its
 * persistence, its model and ConsecutiveAdsUnderRewards through Single.
 */
#include "game/consecutiveads/ConsecutiveAdInstaller.h"

#include "base/container/Context.h"
#include "game/consecutiveads/ConsecutiveAdController.h"
#include "game/consecutiveads/ConsecutiveAdsUnderRewards.h"

namespace varnholt {

void InstallConsecutiveAds(Context& game) {
  game.Single<ConsecutiveAdPersistence>();
  game.Single<ConsecutiveAdModel>();
  game.Makes<ConsecutiveAdController>();
  game.Single<ConsecutiveAdsUnderRewards>();
}

}  // namespace varnholt
