#pragma once
#include <string>

namespace varnholt {

// How the device is set up: de_DE.UTF-8 speaks "de", in "DE".
struct DeviceCulture {
  DeviceCulture();  // of this device
  explicit DeviceCulture(const std::string& locale);

  std::string Language = "en", Region = "XX";  // unless it says
};

}  // namespace varnholt
