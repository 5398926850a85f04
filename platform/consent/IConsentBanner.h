#pragma once
#include "platform/consent/IConsentPlatform.h"

namespace varnholt {

// Whom the test platform asks: a player with a banner, or a test.
class IConsentBanner {
 public:
  virtual ~IConsentBanner() = default;
  virtual IPromise<ConsentResponse> Ask(const std::vector<ServiceConsent>& services) = 0;
  // The player wants to see what was answered, and may change it.
  virtual IPromise<ConsentResponse> Review(const std::vector<ServiceConsent>& services) = 0;
};

}  // namespace varnholt
