/*
 * Registers the texts, model, view and controller of the theatre that gives energy for a video, as
 * singles.
 */
#include "game/videos/energyad/EnergyAdInstaller.h"

#include "base/container/Context.h"
#include "game/videos/energyad/EnergyAdIslandController.h"

namespace varnholt {

void InstallEnergyAd(Context& game) {
  game.Single<EnergyAdTexts>();
  game.Single<EnergyAdModel>();
  game.Single<EnergyAdIslandView>();
  game.Single<EnergyAdIslandController>();
}

}  // namespace varnholt
