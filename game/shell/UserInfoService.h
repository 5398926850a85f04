#pragma once
#include "base/container/ClassInfo.h"
#include "base/reactive/ReactiveExtensions.h"
#include "engine/storage/IPlayerPrefs.h"
#include "game/shell/ClientVersionService.h"
#include "game/shell/IUserInfoService.h"
#include "packages/palomir/IPalomirInstallationService.h"

namespace varnholt {

class UserInfoService final : public IUserInfoService {
 public:
  using Interfaces = Serves<IUserInfoService>;
  UserInfoService(IDisposer& life, const IPlayerPrefs& prefs, const ClientVersionService& version,
                  const IPalomirInstallationService& installation)
      : _prefs(prefs),
        _generateUserId(ToProperty(installation.NubeloId().Select([&version](const std::string&) {
          return version.CompleteInfoFormatted();
        }),
                                   life)) {}
  const IReadOnlyReactiveProperty<std::string>& GenerateUserId() const override { return _generateUserId; }
  std::string SavegameId() const override { return _prefs.SavegameId().value_or(""); }

 private:
  const IPlayerPrefs& _prefs;
  const IReadOnlyReactiveProperty<std::string> _generateUserId;
};

}  // namespace varnholt
