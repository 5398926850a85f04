#pragma once
#include "base/container/ClassInfo.h"
#include "engine/storage/PreferenceStore.h"
#include "packages/palomir/IPalomirInstallationService.h"

namespace varnholt {

// The account that was used last. Nobody signs in yet.
class RememberedInstallation final : public IPalomirInstallationService {
 public:
  using Interfaces = Serves<IPalomirInstallationService>;
  explicit RememberedInstallation(const PreferenceStore& preferences)
      : _nubeloId(preferences.Text("ZudireZavod.Palomir.NubeloId")) {}
  const IReadOnlyReactiveProperty<std::string>& NubeloId() const override { return _nubeloId; }

 private:
  ReactiveProperty<std::string> _nubeloId;
};

}  // namespace varnholt
