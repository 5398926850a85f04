#include "game/daily/missions/MissionsInstaller.h"

#include "base/container/Context.h"
#include "game/daily/missions/DailyMissionsPoolModel.h"
#include "game/daily/missions/MissionBundlePool.h"
#include "game/daily/missions/MissionPopUpBannerController.h"
#include "game/daily/missions/MissionsBubbleController.h"
#include "game/daily/missions/MissionsPanelController.h"

namespace varnholt {

void InstallMissions(Context& savegame, Context& game) {
  savegame.Single<MissionFeaturePersistence>();

  game.Single<MissionsUnlockModel>();
  game.Single<LoginStreak::Surroundings>();
  game.Single<MissionRequirementsFactory>();
  game.Single<MissionsSavegameFactory>();
  game.Makes<MissionModel>();
  game.Makes<MissionBundleModel>();
  game.Single<MissionBundlePool>();
  game.Makes<DailyMissionSlotModel>();
  game.Single<DailyMissionsPoolModel>();
  game.Single<MissionsToClaim>();
}

void InstallMissionViews(Context& game) {
  game.Single<MissionController>();
  game.Single<MissionsPanelView>();
  game.Single<MissionsPanelController>();
  game.Single<MissionsBubbleController>();
  game.Single<MissionPopUpBannerView>();
  game.Single<MissionPopUpBannerController>();
}

}  // namespace varnholt
