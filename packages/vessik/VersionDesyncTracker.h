#pragma once
#include "base/container/IInitializable.h"
#include "packages/dataplatform/IDataPlatformSdk.h"
#include "packages/vessik/VersionSyncStorage.h"

namespace varnholt {

struct SavegameVersionDesyncPayload {
  std::int32_t TotalStarted = 0, TotalEnded = 0;
  std::string LastFailureLog, VessikVersion, CloudSaveVersion, CloudSaveDataEventsVersion;
  static std::string GetEventName() { return "VessikSavegameVersionDesync"; }
  void Tell(Fields& f) {
    f("TotalStarted", TotalStarted);
    f("TotalEnded", TotalEnded);
    f("LastFailureLog", LastFailureLog);
    f("VessikVersion", VessikVersion);
    f("CloudSaveVersion", CloudSaveVersion);
    f("CloudSaveDataEventsVersion", CloudSaveDataEventsVersion);
  }
};

// Reports uploads that were cut off: the cloud then has a newer version than this device knows of.
class VersionDesyncTracker final : public IInitializable {
 public:
  struct Versions {
    std::string Vessik, CloudSave, CloudSaveDataEvents;  // of the clients
  };
  VersionDesyncTracker(Versions versions, VersionSyncStorage& storage, IDataPlatformSdk& dataPlatform)
      : _versions(std::move(versions)), _storage(storage), _dataPlatform(dataPlatform) {}

  void Initialize() override { Evaluate(); }  // the last run may have been cut off
  void OnStartCall(const std::string& identifier) { _storage.RegisterStart(identifier); }
  void OnEndCall(const std::string& identifier) {
    _storage.RegisterEnd(identifier);
    Evaluate();
  }

 private:
  void Evaluate() {
    if (_storage.CallPairs().empty()) return;
    const auto& [key, value] = _storage.CallPairs().back();
    _dataPlatform.Publish(SavegameVersionDesyncPayload{_storage.TotalStartCount(), _storage.TotalEndCount(),
                                                       "KEY: " + key + " | VAL: " + value, _versions.Vessik,
                                                       _versions.CloudSave, _versions.CloudSaveDataEvents});
  }

  const Versions _versions;
  VersionSyncStorage& _storage;
  IDataPlatformSdk& _dataPlatform;
};

}  // namespace varnholt
