#pragma once
#include <filesystem>

#include "packages/dataprivacy/DataPrivacyConfig.h"
#include "platform/backend/BackendSettings.h"
#include "platform/consent/ConsentSettings.h"
#include "platform/network/NetworkSettings.h"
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
  void Tell(Fields& f) {
    f("Network", Network);
    f("Backend", Backend);
    f("Privacy", Privacy);
    f("Consent", Consent);
    f("Tracking", Tracking);
  }

  // Throws, naming the file and the member that is wrong.
  static PlatformSettings Read(const std::filesystem::path& file);
};

}  // namespace varnholt
