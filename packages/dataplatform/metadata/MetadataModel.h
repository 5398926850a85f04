/*
 * Joins the metadata providers into one model that fills events and publishes whether sending may
 * begin. The fixed sources come in through Surroundings and the optional three through
 * AddOrReplaceProvider; none are owned. Construction already settles the install values and
 * completeness, Populate fills an event, and UpdateEssential and Withhold bring it up to date
 * before it goes.
 */
#pragma once
#include "base/container/Serves.h"
#include "packages/dataplatform/geolocation/IpGeolocationClient.h"
#include "packages/dataplatform/metadata/IMetadataModel.h"
#include "packages/technicalhealth/FPSProvider.h"
#include "packages/technicalhealth/StorageStats.h"

namespace varnholt {

// Collects from everybody who knows something. Nine things must be known before events are sent: those that
// were not when an event happened are filled in when it goes.
class MetadataModel final : public IMetadataModel {
 public:
  using Interfaces = Serves<IMetadataModel>;
  struct Surroundings {
    const IClientMetadata& Client;
    const IDeviceMetadata& Device;
    const IAttributionMetadata& Attribution;
    IInstallationMetadata& Installation;
    const IConnectivityMetaData& Connectivity;
    IGeoClient& GeoClient;
    const FPSProvider& Frames;
    const StorageStats& Storage;
    varnholt::Scheduler& Time;
  };
  MetadataModel(IDisposer& life, const Surroundings& around);

  const IReadOnlyReactiveProperty<bool>& Complete() const override { return _complete; }
  const IReadOnlyReactiveProperty<std::vector<std::string>>& IncompleteProperties() const override {
    return _incompleteProperties;
  }
  void SetAllowIncompleteMetadata(bool allow) override;
  void AddOrReplaceProvider(const IMetadata& metadata) override;
  void Populate(EventDto& event) override;
  void UpdateEssential(EventDto& event) override;
  void Withhold(EventDto& event) override;
  void AllowGeoClientCall() override;
  void CheckComplete() override;

 private:
  void UpdateCountryCode();
  void RequestCountryCode();
  void SetLocalCountryCode();
  void SetCountryCode(const std::string& code, DateTime time);

  IDisposer& _life;
  // Refers to the caller's struct itself, so that struct must live as long as the model, as must
  // everything it refers to.
  const Surroundings& _around;
  // Null until AddOrReplaceProvider supplies one; until then Populate skips that part of the
  // event.
  const IProgressMetadataService* _progress = nullptr;
  const IAbTestMetadataService* _abTests = nullptr;
  const ISessionMetadata* _session = nullptr;
  // Both start false, so the constructor never asks the geo client.
  bool _allowIncompleteMetadata = false, _allowGeoClientCall = false;
  ReactiveProperty<bool> _complete;
  ReactiveProperty<std::vector<std::string>> _incompleteProperties;
};

}  // namespace varnholt
