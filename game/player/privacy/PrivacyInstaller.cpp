#include "game/player/privacy/PrivacyInstaller.h"

#include "base/container/Context.h"
#include "game/player/privacy/AccountDeletionController.h"
#include "game/player/privacy/ConsentBanner.h"
#include "game/player/privacy/DataPrivacyPromptModel.h"
#include "game/player/privacy/DataPrivacySettingsModel.h"
#include "game/shell/NativeDeviceId.h"
#include "platform/PlatformSettings.h"

namespace varnholt {

void InstallPrivacy(Context& root) {
  root.From([](PlatformSettings & settings) -> auto& { return settings.Privacy; });
  root.Single<DataPrivacyStorage>();
  root.Single<CachedDataPrivacyAnalyticsEventBus>();
  root.Single<DataPrivacyService>();
  root.From([](NativeDeviceId& device, CachedDataPrivacyAnalyticsEventBus& events) {
    return std::make_unique<ClientAbTestingService>(device.GetNativeId(), events);
  });

  root.Single<DataPrivacyAgeGatePromptView>();
  root.Single<DataPrivacyAgeGatePromptController>();
  root.Single<ConsentBannerView>();
  root.Single<ConsentServicesView>();
  root.Single<ConsentBanner>();
  root.Single<DataPrivacyProcessor>();
  root.Single<DataPrivacyPromptModel>();
  root.Single<DataPrivacySettingsModel>();
}

void InstallPrivacyViews(Context& game) {
  game.Single<AccountDeletionView>();
  game.Single<AccountDeletionController>();
}

}  // namespace varnholt
