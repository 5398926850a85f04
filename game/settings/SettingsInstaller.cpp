#include "game/settings/SettingsInstaller.h"

#include "base/container/Context.h"
#include "game/settings/LanguageSettingsPanelController.h"
#include "game/settings/SettingsPanelController.h"

namespace varnholt {

void InstallSettings(Context& game) {
  game.Single<SettingsPanelView>();
  game.Single<SettingsPanelController>();
  game.Single<LanguageSettingsPanelView>();
  game.Single<LanguageSettingsPanelController>();
}

}  // namespace varnholt
