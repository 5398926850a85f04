#pragma once
#include "base/records/Fields.h"

namespace varnholt {

// The account with those who count where players come from, and what they will say of this one.
struct AttributionSettings {
  std::string DevKey, ItunesAppId;
  std::string ConversionData = R"({"qx_status": "Organic"})";  // empty: they don't know
  void Tell(Fields& f) {
    f("DevKey", DevKey);
    f("ItunesAppId", ItunesAppId);
    f("ConversionData", ConversionData);
  }
};

}  // namespace varnholt
