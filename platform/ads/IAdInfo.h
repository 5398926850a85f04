#pragma once
#include <string>

#include "packages/optional/IOptional.h"

namespace varnholt {

// What an ad network tells of a video.
struct IAdInfo {
  std::string AdUnitIdentifier, NetworkName, Placement, CreativeIdentifier;
  double Revenue = 0;
};

// Why there was no video.
struct IAdErrorInfo {
  std::string AdUnitId, ErrorInfo;
  IOptional<IAdInfo> AdInfo = {};
};

}  // namespace varnholt
