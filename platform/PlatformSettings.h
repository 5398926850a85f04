#pragma once
#include <filesystem>

#include "packages/dataplatform/DataPlatformConfig.h"
#include "packages/dataprivacy/DataPrivacyConfig.h"
#include "platform/ads/AdSettings.h"
#include "platform/attribution/AttributionSettings.h"
#include "platform/backend/BackendSettings.h"
#include "platform/consent/ConsentSettings.h"
#include "platform/crashes/CrashSettings.h"
#include "platform/network/NetworkSettings.h"
#include "platform/reviews/ReviewSettings.h"
#include "platform/signin/SignInSettings.h"
#include "platform/storage/StorageSettings.h"
#include "platform/tracking/TrackingSettings.h"

namespace varnholt {

// How the stand-ins behave: platform.json beside the savegame, such as {"Network": {"LoopbackCounts": true}}.
// What it doesn't name keeps the value written here. Each stand-in has its own section, in its own folder.
struct PlatformSettings {
  NetworkSettings Network;
  BackendSettings Backend;
  DataPrivacyConfig Privacy;
  ConsentSettings Consent;
  TrackingSettings Tracking;
  DataPlatformConfig Events;
  DataPlatformEndpointConfig EventsEndpoint;
  AttributionSettings Attribution;
  CrashSettings Crashes;
  StorageSettings Storage;
  ReviewSettings Reviews;
  AdSettings Ads;
  SignInSettings SignIn;
  void Tell(Fields& f) {
    f("Network", Network);
    f("Backend", Backend);
    f("Privacy", Privacy);
    f("Consent", Consent);
    f("Tracking", Tracking);
    f("Events", Events);
    f("EventsEndpoint", EventsEndpoint);
    f("Attribution", Attribution);
    f("Crashes", Crashes);
    f("Storage", Storage);
    f("Reviews", Reviews);
    f("Ads", Ads);
    f("SignIn", SignIn);
  }

  // Throws, naming the file and the member that is wrong.
  static PlatformSettings Read(const std::filesystem::path& file);
};

}  // namespace varnholt
