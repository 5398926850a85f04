#pragma once
#include <string>

#include "engine/storage/PreferenceStore.h"
#include "game/ClientVersion.h"
#include "game/shell/BuildKind.h"

namespace varnholt {

// What a player who asks for help reads out: 1.7.0ar (54) and the number of the account.
class ClientVersionService final {
 public:
  ClientVersionService(const BuildKind& build, const PreferenceStore& preferences)
      : _build(build), _preferences(preferences) {}

  std::string Version() const { return ClientVersion::Version; }
  std::string Build() const { return ClientVersion::Build; }
  std::string CompleteInfoFormatted() const {
    const char platform = _build.Platform == RuntimePlatform::Android ? 'a'
                          : _build.Platform == RuntimePlatform::Ios   ? 'i'
                                                                      : 'z';
    return Version() + platform + (_build.IsDebug ? 'd' : 'r') + " (" + Build() + ") " +
           _preferences.Text("ZudireZavod.Palomir.NubeloId");
  }

 private:
  const BuildKind& _build;
  const PreferenceStore& _preferences;
};

}  // namespace varnholt
