/*
 * Registers the missions in two parts: InstallMissions brings the saved state, rules and models,
 * and InstallMissionViews the panel, the bubble and the pop-up banner with their controllers. The
 * saved state goes into a context of its own, the rest into the game's.
 */
#include "game/missions/MissionsInstaller.h"

#include "base/container/Context.h"
#include "game/missions/DailyMissionsPoolModel.h"
#include "game/missions/MissionBundlePool.h"
#include "game/missions/MissionPopUpBannerController.h"
#include "game/missions/MissionsBubbleController.h"
#include "game/missions/MissionsPanelController.h"

namespace varnholt {

void InstallMissions(Context& savegame, Context& game) {
  savegame.Single<MissionFeaturePersistence>();

  game.Single<MissionsUnlockModel>();
  game.Single<LoginStreak::Surroundings>();
  // The factory's constructor takes this by reference, so it is registered as a single too, next
  // to its user.
  game.Single<MissionRequirementsFactory::Surroundings>();
  game.Single<MissionRequirementsFactory>();
  game.Single<MissionsSavegameFactory>();
  game.Single<MissionModel::Surroundings>();
  // Missions, bundles and daily slots are registered with Makes, while the Surroundings that go
  // with them are singles.
  game.Makes<MissionModel>();
  game.Single<MissionBundleModel::Surroundings>();
  game.Makes<MissionBundleModel>();
  game.Single<MissionBundlePool>();
  game.Single<DailyMissionSlotModel::Surroundings>();
  game.Makes<DailyMissionSlotModel>();
  game.Single<DailyMissionsPoolModel::Surroundings>();
  game.Single<DailyMissionsPoolModel>();
}

void InstallMissionViews(Context& game) {
  game.Single<MissionsToClaim>();
  game.Single<MissionController>();
  game.Single<MissionsPanelView>();
  game.Single<MissionsPanelController::Surroundings>();
  game.Single<MissionsPanelController>();
  game.Single<MissionsBubbleController>();
  game.Single<MissionPopUpBannerView>();
  game.Single<MissionPopUpBannerController::Surroundings>();
  game.Single<MissionPopUpBannerController>();
}

}  // namespace varnholt
