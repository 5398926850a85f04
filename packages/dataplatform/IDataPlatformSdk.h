#pragma once
#include "packages/dataplatform/IDataPlatformPayload.h"

namespace varnholt {

// Takes events and sees to it that they arrive some day. Each call returns at once, and nobody is told what
// became of the event.
class IDataPlatformSdk {
 public:
  virtual ~IDataPlatformSdk() = default;
  // Without waiting for others; without metadata nothing is told of the player or the device.
  virtual void PublishImmediately(const IDataPlatformPayload& payload, bool excludeMetadata) = 0;
  virtual void Publish(const IDataPlatformPayload& payload) = 0;
  virtual void Publish(const std::string& eventName, const JsonText& payload) = 0;
};

}  // namespace varnholt
