#pragma once
#include <string>

namespace varnholt {

// Hears from the attribution SDK, on the main thread.
class IAttributionReceiver {
 public:
  virtual ~IAttributionReceiver() = default;
  virtual void onConversionDataSuccess(const std::string& conversionData) = 0;
  virtual void onConversionDataFail(const std::string& error) = 0;
  virtual void onAppOpenAttribution(const std::string& attributionData) = 0;
  virtual void onAppOpenAttributionFailure(const std::string& error) = 0;
};

}  // namespace varnholt
