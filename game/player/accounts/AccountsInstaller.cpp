#include "game/player/accounts/AccountsInstaller.h"

#include "base/container/Context.h"
#include "game/ClientVersion.h"
#include "game/player/accounts/DevicePlatformAuthService.h"
#include "game/player/accounts/PalomirAccountLinkService.h"
#include "game/player/accounts/PalomirInitializationService.h"
#include "game/player/accounts/PalomirLogger.h"
#include "game/player/accounts/ServerCallLogger.h"
#include "game/player/accounts/ServerConnection.h"
#include "game/shell/BuildKind.h"
#include "game/shell/NativeDeviceId.h"
#include "game/shell/PackageVersion.h"
#include "packages/palomir/PalomirAccountsService.h"
#include "packages/palomir/PalomirHealthSender.h"
#include "packages/palomir/PalomirInstallationService.h"
#include "packages/promises/Worker.h"
#include "platform/PlatformSettings.h"
#include "platform/backend/Backend.h"

namespace varnholt {
namespace {

std::string NameOf(RuntimePlatform platform) {
  return platform == RuntimePlatform::Android ? "android"
         : platform == RuntimePlatform::Ios   ? "ios"
                                              : "editor";
}

void InstallWire(Context& root) {
  root.Single<Worker>();
  root.Single<WebClient>();
  root.Single<ServerCallLogger>();
  root.Single<ServerConnection>();
  root.From([](IDisposer& life, Scheduler& scheduler, IServerCallLogger& log, const ServerConnection& way) {
        return std::make_unique<ServerCallQueue>(life, scheduler, log, way);
      })
      .AtOnce();
  root.Single<PalomirLogger>();
  root.Single<RequestHealthTracker>();
  root.Single<PalomirCallExecutorFactory>();
}

}  // namespace

void InstallAccounts(Context& root) {
  InstallWire(root);
  root.From([](const Backend& backend, const PlatformSettings& settings) {
    return std::make_unique<PalomirConfig>(PalomirConfig{
        backend.Address, backend.ApiKey, ClientVersion::BundleIdentifier, settings.Backend.RemoteAccess});
  });
  root.Single<PalomirConnection>();
  root.From([](PreferenceStore& preferences) {
    return std::make_unique<NubeloIdStorage>(VersionOfPackage("com.zudirezavod.palomir")->ToString(),
                                             preferences);
  });
  root.From([](NativeDeviceId& device, const BuildKind& build, IDisposer& life, IPalomirLogger& log,
               PalomirConnection& connection, NubeloIdStorage& storage) {
    return std::make_unique<PalomirInstallationService>(
        InstallationRequestPayload{device.GetNativeId(), NameOf(build.Platform)}, life, log, connection,
        storage);
  });
  root.Single<PalomirAccountsService>();
  root.From([](IDisposer& life, IDataPlatformSdk& reports, const IPalomirInstallationService& installation,
               const RequestHealthTracker& tracker) {
        return std::make_unique<PalomirHealthSender>(
            VersionOfPackage("com.zudirezavod.palomir")->ToString(),
            VersionOfPackage("com.zudirezavod.palomir.dataevents")->ToString(), life, reports, installation,
            tracker);
      })
      .AtOnce();
  root.Single<PalomirInitializationService>();
  root.Single<DevicePlatformAuthService>();
  root.Single<PalomirAccountLinkService>();
}

}  // namespace varnholt
