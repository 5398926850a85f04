#include "game/player/cloudsave/CloudSaveInstaller.h"

#include "base/container/Context.h"
#include "game/ClientVersion.h"
#include "game/player/cloudsave/CloudSaveStatusModel.h"
#include "game/player/cloudsave/IslandOrigin.h"
#include "game/shell/PackageVersion.h"
#include "packages/cloudsave/CloudSaveSaver.h"
#include "platform/PlatformSettings.h"
#include "platform/backend/Backend.h"

namespace varnholt {
namespace {

std::string VersionOf(const char* package) {
  return VersionOfPackage(package).value_or(PackageVersion{}).ToString();
}
const std::string& VessikVersion() {
  static const std::string version = VersionOf("com.zudirezavod.vessik");
  return version;
}

void InstallVessik(Context& root) {
  root.From([](const Backend& backend, const PlatformSettings& settings) {
    return std::make_unique<VessikConfig>(
        VessikConfig{{backend.Address, backend.ApiKey, ClientVersion::BundleIdentifier,
                      settings.Backend.RemoteAccess, "v1"}});
  });
  root.From([](PreferenceStore& preferences, const IPalomirInstallationService& player) {
    return std::make_unique<CloudSaveVersionStorage>(VessikVersion(), preferences, player);
  });
  root.Single<VersionSyncStorage>();
  root.From([](VersionSyncStorage& storage, IDataPlatformSdk& reports) {
    const VersionDesyncTracker::Versions versions{VessikVersion(), VersionOf("com.zudirezavod.cloudsave"),
                                                  VersionOf("com.zudirezavod.cloudsave.dataevents")};
    return std::make_unique<VersionDesyncTracker>(versions, storage, reports);
  });
  root.Single<VessikSavegameConnection>();
  root.Single<VessikSavegameService>().AtOnce();
}

}  // namespace

void InstallCloudSave(Context& root) {
  InstallVessik(root);
  root.Single<CloudSaveSaver>();
  root.Single<IslandOrigin>().AtOnce();
  root.Single<DefaultSavegameConflictDetector>();
  root.Single<CloudSaveDataEventSender>();
}

void InstallCloudSaveStatus(Context& game) { game.Single<CloudSaveStatusModel>().AtOnce(); }

}  // namespace varnholt
