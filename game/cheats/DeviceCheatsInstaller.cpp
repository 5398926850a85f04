#include "game/cheats/DeviceCheatsInstaller.h"

#include "base/container/Context.h"
#include "game/cheats/CloudSaveCheatContainer.h"
#include "game/cheats/CrashReportCheatContainer.h"
#include "game/cheats/DataPrivacyCheatsContainer.h"
#include "game/cheats/FpsCheatContainer.h"
#include "game/cheats/LocalizationCheatsContainer.h"
#include "game/cheats/PartnersCheatsContainer.h"
#include "game/cheats/PushNotificationCheatContainer.h"
#include "game/cheats/SafeAreaCheatContainer.h"

namespace varnholt {

void InstallDeviceCheats(Context& game) {
  game.Single<DataPrivacyCheatsContainer>().AtOnce();
  game.Single<PartnersCheatsContainer>().AtOnce();
  game.Single<PushNotificationCheatContainer>().AtOnce();
  game.Single<CrashReportCheatContainer>().AtOnce();
  game.Single<CloudSaveCheatContainer>().AtOnce();
  game.Single<LocalizationCheatsContainer>().AtOnce();
  game.Single<SafeAreaCheatContainer>().AtOnce();
  game.Single<FpsCheatContainer>().AtOnce();
}

}  // namespace varnholt
