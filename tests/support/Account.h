#pragma once
#include "base/container/Serves.h"
#include "packages/palomir/IPalomirInstallationService.h"
#include "packages/promises/Promise.h"

namespace varnholt {

// A player's account without a server: it has the number that the test gives it.
struct Account final : IPalomirInstallationService {
  using Interfaces = Serves<IPalomirInstallationService>;
  const IReadOnlyReactiveProperty<bool>& IsInstalled() const override { return installed; }
  const IReadOnlyReactiveProperty<std::string>& NubeloId() const override { return number; }
  IPromise<> Install() override {
    ++installs;
    return Promise::Resolve();
  }
  void OverrideNubeloId(const std::string& nubeloId) override {
    number.Set(nubeloId);
    installed.Set(true);
  }
  ReactiveProperty<bool> installed;
  ReactiveProperty<std::string> number;
  int installs = 0;
};

}  // namespace varnholt
