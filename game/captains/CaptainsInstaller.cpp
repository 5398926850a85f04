#include "game/captains/CaptainsInstaller.h"

#include "base/container/Context.h"
#include "game/captains/CaptainAbilityLocalizationService.h"
#include "game/captains/CaptainsGatchaModel.h"
#include "game/captains/CaptainsOnBoard.h"
#include "game/captains/CaptainsUnlockModel.h"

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
