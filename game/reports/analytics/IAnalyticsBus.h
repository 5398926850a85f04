#pragma once
#include "packages/dataplatform/IDataPlatformPayload.h"

namespace varnholt {

// Takes what features report, ready to be sent.
class IAnalyticsBus {
 public:
  virtual ~IAnalyticsBus() = default;
  virtual void Publish(const IDataPlatformPayload& payload) = 0;
};

}  // namespace varnholt
