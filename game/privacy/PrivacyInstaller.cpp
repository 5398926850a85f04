#include "game/privacy/PrivacyInstaller.h"

#include "base/container/Context.h"
#include "packages/dataprivacy/DataPrivacyService.h"
#include "platform/PlatformSettings.h"

namespace varnholt {

void InstallPrivacy(Context& root) {
  root.From([](PlatformSettings & settings) -> auto& { return settings.Privacy; });
  root.Single<DataPrivacyStorage>();
  root.Single<CachedDataPrivacyAnalyticsEventBus>();
  root.Single<DataPrivacyService>();
}

}  // namespace varnholt
