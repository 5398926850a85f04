/*
 * Sets up a simulated phone through PlatformSettings and looks at what the tracking services tell
 * about it. The advertising id comes as a promise, which fails with a text that lists the settings
 * when the id may not be given. The status of the permission starts from the settings and changes
 * once the player has answered.
 */
#include <gtest/gtest.h>

#include "platform/tracking/MobileAdIdService.h"
#include "platform/tracking/RequestTrackingService.h"

namespace varnholt {
namespace {

using Status = AppTrackingAuthorizationStatus;

std::string IdOf(bool isTrackingEnabled, const std::string& id) {
  PlatformSettings settings;
  settings.Tracking.IsTrackingEnabled = isTrackingEnabled;
  settings.Tracking.AdvertisingId = id;
  std::string answer;
  // Both callbacks write to a local variable, so the promise must be settled by the time Then is
  // called. Id and error share one string, which lets a test compare either with one line.
  MobileAdIdService(settings).GetAdId().Then([&](const std::string& found) { answer = found; },
                                             [&](const Exception& error) { answer = error.Message(); });
  return answer;
}

TEST(MobileAdId, IsGivenOnlyWhereThePlayerMayBeFollowed) {
  EXPECT_EQ(IdOf(true, "38400000"), "38400000");
  EXPECT_EQ(IdOf(false, "38400000"), "trackingIsEnabled False; id = 38400000; msg = asked a simulated phone");
  EXPECT_EQ(IdOf(true, ""), "trackingIsEnabled True; id = ; msg = asked a simulated phone");
}

TEST(RequestTracking, AsksOnlyOnce) {
  PlatformSettings settings;
  EXPECT_EQ(RequestTrackingService(settings).CurrentStatus(), Status::Authorized) << "most phones don't ask";
  settings.Tracking.CurrentStatus = Status::NotDetermined;
  settings.Tracking.Answer = Status::Denied;
  RequestTrackingService tracking(settings);
  EXPECT_EQ(tracking.CurrentStatus(), Status::NotDetermined);
  Status answer{};
  tracking.RequestTracking().Then([&](Status status) { answer = status; });
  EXPECT_EQ(answer, Status::Denied);
  // The same service now tells the answer in place of NotDetermined.
  EXPECT_EQ(tracking.CurrentStatus(), Status::Denied);
}

}  // namespace
}  // namespace varnholt
