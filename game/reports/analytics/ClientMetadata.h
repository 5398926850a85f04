#pragma once
#include "base/container/Serves.h"
#include "engine/storage/IPlayerPrefs.h"
#include "game/ClientVersion.h"
#include "game/shell/AppStoreHelper.h"
#include "game/shell/PackageVersion.h"
#include "packages/dataplatform/metadata/IMetadata.h"

namespace varnholt {

// Which game this is, and whose. The player's accounts elsewhere stay out of the reports.
class ClientMetadata final : public IClientMetadata {
 public:
  using Interfaces = Serves<IClientMetadata>;
  ClientMetadata(const IPlayerPrefs& prefs, const BuildKind& build) : _prefs(prefs), _build(build) {}

  Known GameBackendId() const override { return _prefs.SavegameId(); }
  Known NubeloId() const override { return ""; }
  Known SavegameId() const override { return _prefs.SavegameId(); }
  Known GooglePlayId() const override { return ""; }
  Known AppleGameCenterId() const override { return ""; }
  Known SocialSdkId() const override { return ""; }
  Known AppId() const override { return AppStoreHelper::AppStoreId(_build); }
  Known AppBuildNumber() const override { return ClientVersion::Version; }
  Known BuildHash() const override { return ""; }
  Known MobileAdvertiserId() const override { return _prefs.AdvertisingId(); }
  Known TreskToken() const override { return ""; }
  Known DataPlatformVersion() const override {
    return VersionOfPackage("com.zudirezavod.dataplatform")->ToString();
  }
  Known BillingCountry() const override { return ""; }

 private:
  const IPlayerPrefs& _prefs;
  const BuildKind& _build;
};

}  // namespace varnholt
