#pragma once
#include <map>
#include <memory>
#include <stdexcept>
#include <string>
#include <vector>

#include "packages/dataprivacy/CachedDataPrivacyAnalyticsEventBus.h"

namespace varnholt {

// What one group of players gets.
class IClientAbTestingVariant {
 public:
  virtual ~IClientAbTestingVariant() = default;
};
class NullClientAbTestingVariant final : public IClientAbTestingVariant {};  // nothing at all

struct ClientAbTestingException : std::runtime_error {
  using std::runtime_error::runtime_error;
};

// Divides the players into groups without asking a server: a device falls into the same group at each start,
// and as many into one as into another.
class ClientAbTestingService final {
 public:
  using Variant = std::shared_ptr<const IClientAbTestingVariant>;
  ClientAbTestingService(const std::string& deviceId, CachedDataPrivacyAnalyticsEventBus& events)
      : _deviceId(deviceId), _events(events) {}

  // Without a control variant the control group gets nothing.
  void RegisterClientAbTest(const std::string& abTestIdentifier, std::vector<Variant> variants,
                            Variant controlVariant = {});
  const IClientAbTestingVariant& GetClientVariant(const std::string& abTestIdentifier) const;
  bool IsClientVariantNull(const std::string& abTestIdentifier) const;
  void PublishAbTestingEvent(const std::string& abTestIdentifier, bool isPublishedImmediately,
                             bool isExcludingMetaData);

 private:
  struct ClientAbTest {
    Variant variant;
    std::string group;
  };
  const ClientAbTest& Find(const std::string& abTestIdentifier) const;

  const std::string _deviceId;
  CachedDataPrivacyAnalyticsEventBus& _events;
  std::map<std::string, ClientAbTest> _registeredClientAbTests;
};

}  // namespace varnholt
