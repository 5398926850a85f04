#pragma once
#include <mutex>

#include "base/logging/ICrashReporter.h"
#include "packages/promises/Promise.h"
#include "platform/PlatformSettings.h"
#include "platform/SdkCalls.h"

namespace varnholt {

// Stands in for the service that collects errors of released games. Nothing leaves the computer.
class CrashReportingSdk final : public ICrashReporter {
 public:
  explicit CrashReportingSdk(const PlatformSettings& settings) : _settings(settings.Crashes) {}

  IPromise<std::int32_t> CheckAndFixDependencies() {
    Add("CheckAndFixDependencies");
    return Promise::Resolve(_settings.DependencyStatus);
  }
  static std::string NameOf(std::int32_t status) { return status == 0 ? "Available" : "UnavailableOther"; }
  void SetAnalyticsCollection(bool enabled) { Add("SetAnalyticsCollection", enabled); }
  void SetUserId(const std::string& id) { Add("SetUserId", id); }
  void SetCustomKey(const std::string& key, const std::string& value) { Add("SetCustomKey", key, value); }

  void Log(const std::string& line) override { Add("Log", line); }
  void RecordException(const Exception& error) override { Add("RecordException", error.Message()); }

  SdkCalls Calls() const {
    const std::lock_guard lock(_mutex);
    return _calls;
  }

 private:
  template <class... V>
  void Add(std::string call, const V&... values) {  // from any thread: workers have errors, too
    const std::lock_guard lock(_mutex);
    _calls.Add(std::move(call), values...);
  }
  const CrashSettings& _settings;
  mutable std::mutex _mutex;
  SdkCalls _calls;
};

}  // namespace varnholt
