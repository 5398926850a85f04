#include "game/fleet/captains/CaptainsInstaller.h"

#include "base/container/Context.h"
#include "game/fleet/captains/CaptainAbilityLocalizationService.h"
#include "game/fleet/captains/CaptainsGatchaModel.h"
#include "game/fleet/captains/CaptainsOnBoard.h"
#include "game/fleet/captains/CaptainsUnlockModel.h"

namespace varnholt {

void InstallCaptains(Context& savegame) {
  savegame.Single<CaptainMapAbilityData>();
  savegame.Single<CaptainsPoolPersistence>();
  savegame.Single<CaptainAssignmentsPersistence>();
  savegame.Single<CaptainsPool>();
  savegame.Single<CaptainsOnBoard>();
  savegame.Single<CaptainAbilityLocalizationService>();
  savegame.Single<CaptainsUnlockModel>();
  savegame.Single<CaptainsGatchaChooser>();
  savegame.Single<CaptainsGatchaModel>();
}

}  // namespace varnholt
