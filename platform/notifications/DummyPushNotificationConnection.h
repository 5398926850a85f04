#pragma once
#include "base/container/ClassInfo.h"
#include "platform/notifications/IPushNotificationService.h"

namespace varnholt {

// A device that says nothing while the game is closed.
class DummyPushNotificationConnection final : public IPushNotificationService {
 public:
  using Interfaces = Serves<IPushNotificationService>;
  void Schedule(const PushNotification&) override {}
  void Cancel(PushNotificationType) override {}
};

}  // namespace varnholt
