#pragma once
#include "base/container/Serves.h"
#include "base/reactive/Scheduler.h"
#include "engine/scene/Stage.h"
#include "engine/text/Texts.h"
#include "game/shell/BuildKind.h"
#include "game/shell/NativeDeviceId.h"
#include "packages/dataplatform/metadata/IMetadata.h"
#include "platform/network/PhoneNetwork.h"

namespace varnholt {

// What kind of device the game runs on.
class DeviceMetadata final : public IDeviceMetadata {
 public:
  using Interfaces = Serves<IDeviceMetadata>;
  DeviceMetadata(NativeDeviceId& device, const Texts& words, const BuildKind& build, const Stage& stage,
                 const Scheduler& time, const PhoneNetwork& networkSwitch);

  Known DeviceId() const override { return _deviceId; }
  Known DeviceLanguage() const override { return _deviceLanguage; }
  Known GameLanguage() const override { return _words.Language().Value(); }
  Known BundleIdentifier() const override;
  Known OperatingSystem() const override;
  Known OperatingSystemVersion() const override { return _system; }
  Known DeviceModel() const override { return _model; }
  Known Resolution() const override;
  std::int64_t RamSizeMb() const override { return _ram; }
  DateTime CurrentTimeUtc() const override { return _time.UtcNow(); }
  Known CurrentTimeZone() const override;
  bool OnWifi() const override {
    return _networkSwitch.Reachability() == NetworkReachability::ReachableViaLocalAreaNetwork;
  }

 private:
  const Texts& _words;
  const BuildKind& _build;
  const Stage& _stage;
  const Scheduler& _time;
  const PhoneNetwork& _networkSwitch;
  const std::string _deviceId, _deviceLanguage;
  std::string _system, _model;
  std::int64_t _ram = 0;
};

}  // namespace varnholt
