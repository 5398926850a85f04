#include "platform/PlatformInstaller.h"

#include "base/container/Context.h"
#include "platform/ads/TestAdNetwork.h"
#include "platform/ads/TestVideo.h"
#include "platform/attribution/AttributionSdk.h"
#include "platform/backend/Backend.h"
#include "platform/consent/TestConsentPlatform.h"
#include "platform/crashes/CrashReportingSdk.h"
#include "platform/network/PhoneNetwork.h"
#include "platform/notifications/DesktopPushNotificationConnection.h"
#include "platform/notifications/PushNotificationService.h"
#include "platform/reviews/TestReviews.h"
#include "platform/signin/GameServicesSignIn.h"
#include "platform/social/SocialSdk.h"
#include "platform/store/TestCustomer.h"
#include "platform/store/TestStore.h"
#include "platform/tracking/MobileAdIdService.h"
#include "platform/tracking/RequestTrackingService.h"

namespace varnholt {

void InstallPlatform(Context& root, Hardware& hardware) {
  root.Adopt(std::make_shared<PlatformSettings>(PlatformSettings::Read(hardware.data / "platform.json")));
  root.Single<PhoneNetwork>(hardware);
  root.From([&hardware](const PlatformSettings& settings) {
    return std::make_unique<Backend>(settings.Backend, hardware);
  });
  root.Single<TestReviews>();
  root.Instance<NotificationTray>(hardware.notifications);
  root.Single<DesktopPushNotificationConnection>();
  root.Single<PushNotificationPersistence>();
  root.Single<PushNotificationService>();
  root.Single<TestConsentPlatform>();
  root.Single<RequestTrackingService>();
  root.Single<MobileAdIdService>();
  root.Single<AttributionSdk>();
  root.Single<CrashReportingSdk>();
  root.Single<SocialSdk>();
  root.Single<SignInView>();
  root.Single<GameServicesSignIn>();
  root.Single<MediationSdkCallback>();
  root.Single<TestVideoView>();
  root.Single<TestVideo>();
  root.Single<TestAdNetwork>();
  root.Single<TestStoreView>();
  root.Single<TestCustomer>();
  root.Single<TestStore>(hardware.data / "teststore.json");
}

}  // namespace varnholt
