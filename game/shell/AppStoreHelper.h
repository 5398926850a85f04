#pragma once
#include <string>

#include "engine/storage/AddressOpener.h"
#include "game/ClientVersion.h"
#include "game/shell/BuildKind.h"
#include "game/shell/WebLinks.h"

namespace varnholt {

// The game's own page in the store it came from. Where that store can't be opened, a web page leads to it.
struct AppStoreHelper {
  static constexpr const char *AndroidStoreID = ClientVersion::BundleIdentifier,
                              *AppleStoreID = "id1000000001";

  static std::string AppStoreId(const BuildKind& build) {
    if (build.IsEditor || build.Platform == RuntimePlatform::Other) return "Varnholt - Editor";
    return build.Platform == RuntimePlatform::Ios ? AppleStoreID : AndroidStoreID;
  }
  static void OpenPlatformStore(const BuildKind& build, AddressOpener& addresses) {
    if (build.IsEditor || build.Platform == RuntimePlatform::Other) return;
    const bool isApple = build.Platform == RuntimePlatform::Ios;
    if (!addresses.Open((isApple ? "itms-apps://app/" : "market://details?id=") + AppStoreId(build)))
      addresses.Open(WebLinks::Stores);
  }
};

}  // namespace varnholt
