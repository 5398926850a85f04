#include "game/player/settings/SettingsInstaller.h"

#include "base/container/Context.h"
#include "game/player/settings/LanguageSettingsPanelController.h"
#include "game/player/settings/SettingsPanelController.h"

namespace varnholt {

void InstallSettings(Context& game) {
  game.Single<SettingsPanelView>();
  game.Single<SettingsPanelController>();
  game.Single<LanguageSettingsPanelView>();
  game.Single<LanguageSettingsPanelController>();
}

}  // namespace varnholt
