#pragma once
#include <optional>
#include <string>

#include "engine/storage/PreferenceStore.h"
#include "game/ClientVersion.h"
#include "game/shell/BuildKind.h"

namespace varnholt {

// Facts about the running build. Whoever tests the game may pretend another version, or play with the
// players' servers.
class BuildInfoProvider final {
 public:
  BuildInfoProvider(const BuildKind& build, PreferenceStore& preferences)
      : _build(build), _preferences(preferences) {}

  bool IsDebugBuild() const { return _build.IsDebug; }
  std::string Version() const { return CheatVersion().value_or(ClientVersion::Version); }
  std::int32_t BuildNumber() const { return std::stoi(ClientVersion::Build); }
  std::string BundleIdentifier() const { return ClientVersion::BundleIdentifier; }
  varnholt::BackendConfiguration BackendConfiguration() const {
    return ForceProduction() ? varnholt::BackendConfiguration::Production : ClientVersion::Backend;
  }
  bool IsDevelopmentBackend() const {
    return BackendConfiguration() == varnholt::BackendConfiguration::Development;
  }
  bool IsReleaseBackend() const {
    return BackendConfiguration() == varnholt::BackendConfiguration::Production;
  }
  RuntimePlatform Platform() const { return _build.Platform; }
  bool IsAndroid() const { return Platform() == RuntimePlatform::Android; }
  bool IsIos() const { return Platform() == RuntimePlatform::Ios; }
  bool IsEditor() const { return _build.IsEditor; }

  std::optional<std::string> CheatVersion() const {  // players can't have one
    if (!_build.IsDebug || !_preferences.Has(kCheatVersion)) return {};
    return _preferences.Text(kCheatVersion);
  }
  void SetCheatVersion(const std::string& version) {
    version.empty() ? _preferences.Delete(kCheatVersion) : _preferences.Set(kCheatVersion, version);
  }
  bool ForceProduction() const { return _preferences.Int(kForceProduction) > 0; }
  void SetForceProduction(bool force) {
    _preferences.Set(kForceProduction, force ? 1 : 0);
    _preferences.Flush();
  }

 private:
  static constexpr const char* kCheatVersion = "PersistentCheatVersion";
  static constexpr const char* kForceProduction = "ZudireZavod.BuildInfo.ForceProduction";
  const BuildKind& _build;
  PreferenceStore& _preferences;
};

}  // namespace varnholt
