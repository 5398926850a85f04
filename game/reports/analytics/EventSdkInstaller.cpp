/*
 * Registers with the container what it takes to send events: the settings, the endpoint fetcher,
 * the retry rule, the hub client and the metadata sources, with the SDK itself last. Factories
 * given to From name what they need as parameters, and the container fills them in. The
 * registration of metadata and the SDK are marked AtOnce, as nothing registered here asks for
 * them.
 */
#include "game/reports/analytics/EventSdkInstaller.h"

#include "base/container/Context.h"
#include "base/performance/PerformanceMetricProvider.h"
#include "game/player/accounts/ServerConnection.h"
#include "game/reports/analytics/AttributionMetadata.h"
#include "game/reports/analytics/ClientMetadata.h"
#include "game/reports/analytics/DeviceMetadata.h"
#include "game/reports/analytics/MetadataRegistration.h"
#include "game/shell/BuildInfoProvider.h"
#include "packages/dataplatform/DataPlatformSdk.h"
#include "packages/dataplatform/metadata/ConnectivityMetaData.h"
#include "packages/dataplatform/metadata/InstallationDataStore.h"
#include "packages/dataplatform/metadata/MetadataModel.h"
#include "packages/dataplatform/sending/EventHubClient.h"
#include "platform/backend/Backend.h"

namespace varnholt {
namespace {

std::string EndpointUrl(const PlatformSettings& settings, const BuildInfoProvider& build,
                        const Backend& backend) {
  // The flag is true for a backend that isn't a development one. An empty answer falls back to a
  // path on the backend itself, so Backend::Check sees only addresses that come from the settings.
  const std::string& address = settings.EventsEndpoint.GetEndpointUrl(!build.IsDevelopmentBackend());
  if (address.empty()) return backend.Address + "/events/config";
  Backend::Check(address);
  return address;
}

void InstallMetadata(Context& root, Hardware& hardware) {
  root.Single<ClientMetadata>();
  root.Single<DeviceMetadata>();
  root.Single<AttributionMetadata>();
  root.Single<PlayerPrefsManager>();
  root.Single<InstallationDataStore>();
  root.Single<ConnectivityMetaData>();
  // The provider keeps a reference to the clock, not a copy, so the clock has to outlive it.
  root.From([](const PerformanceMetricProvider& clock) {
    return std::make_unique<FPSProvider>([&clock] { return clock.GetMillisecondsSinceStart(); });
  });
  root.From([&hardware](const PlatformSettings& settings, IDisposer& life, Worker& worker, ILogger& log) {
    // The inner function holds its own copy of the storage settings, so it can still run after
    // this factory has returned.
    const StorageSettings phone = settings.Storage;
    return std::make_unique<StorageStats>(life, worker, log, hardware.data, [phone] {
      return std::vector{phone.App, phone.Cache, phone.Data, phone.ExternalCache};
    });
  });
  root.From([](const Backend& backend, const DataPlatformConfig& config, IDisposer& life,
               Scheduler& scheduler, WebClient& web, ILogger& log) {
    // Without a backend address the service stays empty instead of becoming the bare path "/geo".
    const std::string service = backend.Address.empty() ? "" : backend.Address + "/geo";
    // A geolocation key from the config goes before the backend's general one.
    const std::string& key =
        config.IpGeolocationAccessKey.empty() ? backend.ApiKey : config.IpGeolocationAccessKey;
    return std::make_unique<IpGeolocationClient>(service, key, life, scheduler, web, log);
  });
  root.Single<MetadataModel>();
  root.Single<ProgressMetadataService>();
  root.Single<AbTestMetadataService>();
  // Its constructor does all its work: it adds the two services above to the metadata model.
  root.Single<MetadataRegistrationModel>().AtOnce();
}

}  // namespace

void InstallEventSdk(Context& root, Hardware& hardware) {
  // The explicit auto& hands out the settings' own member; without it the lambda would return a
  // copy.
  root.From([](PlatformSettings & settings) -> auto& { return settings.Events; });
  root.From([](const PlatformSettings& settings, const BuildInfoProvider& build, const Backend& backend,
               IDisposer& life, Scheduler& scheduler, WebClient& web, const ServerConnection& way) {
    return std::make_unique<EndpointFetcher>(EndpointUrl(settings, build, backend), life, scheduler, web,
                                             way);
  });
  root.Single<RetryExponential>();
  root.Single<EventHubClient>();
  InstallMetadata(root, hardware);
  root.Single<DataPlatformSdk>(hardware.data).AtOnce();  // what was left over from the last time goes first
}

}  // namespace varnholt
