#pragma once
#include "base/container/IInitializable.h"
#include "base/text/StringExtensions.h"
#include "packages/dataprivacy/CachedDataPrivacyAnalyticsEventBus.h"
#include "packages/palomir/IPalomirInstallationService.h"

namespace varnholt {

// Lets the answers go to the reports as soon as the player has an account, and for as long.
class DataPrivacyCachedEventSender final : public IInitializable {
 public:
  DataPrivacyCachedEventSender(IDisposer& life, const IPalomirInstallationService& palomir,
                               CachedDataPrivacyAnalyticsEventBus& bus)
      : _life(life), _palomir(palomir), _bus(bus) {}
  void Initialize() override {
    _palomir.NubeloId().Subscribe(_life,
                                  [this](const std::string& id) { _bus.SetCacheEventsOnly(IsBlank(id)); });
  }

 private:
  IDisposer& _life;
  const IPalomirInstallationService& _palomir;
  CachedDataPrivacyAnalyticsEventBus& _bus;
};

}  // namespace varnholt
