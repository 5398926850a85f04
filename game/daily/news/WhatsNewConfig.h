#pragma once
#include <string>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// What a new version has brought.
struct WhatsNewUpdateEntity {
  std::string Id;
  std::string Version;        // that brought it
  std::string Header, Lines;  // terms; each line begins with {0}
  std::string Picture;        // a layout
  void Tell(Fields& f) {
    f("Id", Id);
    f("Version", Version);
    f("Header", Header);
    f("Lines", Lines);
    f("Picture", Picture);
  }
};

// All news, the oldest first.
struct WhatsNewConfig {
  static constexpr const char* kConfig = "WhatsNewConfig";
  std::vector<WhatsNewUpdateEntity> WhatsNewUpdates;
  void Tell(Fields& f) { f("WhatsNewUpdates", WhatsNewUpdates); }
};

}  // namespace varnholt
