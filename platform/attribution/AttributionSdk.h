#pragma once
#include <map>
#include <optional>

#include "base/reactive/Scheduler.h"
#include "engine/storage/PreferenceStore.h"
#include "platform/PlatformSettings.h"
#include "platform/SdkCalls.h"
#include "platform/attribution/IAttributionReceiver.h"

namespace varnholt {

// Stands in for the service that knows which advertisement a player came from, and is told what the player
// does then. Nothing leaves the computer.
class AttributionSdk {
 public:
  using Texts = std::map<std::string, std::string>;
  AttributionSdk(IDisposer& life, Scheduler& time, PreferenceStore& preferences,
                 const PlatformSettings& settings)
      : _life(life), _time(time), _preferences(preferences), _settings(settings.Attribution) {}

  void SetDebug(bool debug) { Calls.Add("SetDebug", debug); }
  void SetCustomerUserId(const std::string& id) { Calls.Add("SetCustomerUserId", id); }
  void Init(const std::string& devKey, const std::string& storeAppId, IAttributionReceiver& receiver);
  void Start();
  void SetSharingFilterForAllPartners() { Calls.Add("SetSharingFilterForAllPartners"); }
  void AnonymizeUser(bool anonymize) {
    Calls.Add("AnonymizeUser", anonymize);
    _isAnonymous = anonymize;
  }
  bool IsAnonymous() const { return _isAnonymous; }
  void SendEvent(const std::string& name, const Texts& values);
  std::string GetAttributionId() const;  // empty until it has started
  void Log(const std::string& label, const std::string& text) { Calls.Add(label, text); }

  // What a callback tells, by name. A null is a value, too. Throws when it can't be read.
  static std::map<std::string, std::optional<std::string>> JsonToMap(const std::string& json);

  SdkCalls Calls;

 private:
  static constexpr const char* kId = "AttributionSdk.Id";  // it remembers this device by itself
  IDisposer& _life;
  Scheduler& _time;
  PreferenceStore& _preferences;
  const AttributionSettings& _settings;
  IAttributionReceiver* _receiver = nullptr;
  bool _started = false, _isAnonymous = true;
};

}  // namespace varnholt
