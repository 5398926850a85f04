#pragma once
#include <cstdint>

#include "base/records/Fields.h"
#include "base/time/DateTime.h"

namespace varnholt {

// When the player was asked about personal advertising.
struct PersonalizedAdsSavegame {
  DateTime LastShownTimestamp;
  std::int32_t PanelShownAmount = 0;
  bool HasSeenNativePanel = false;
  void Tell(Fields& f) {
    f("LastShownTimestamp", LastShownTimestamp);
    f("PanelShownAmount", PanelShownAmount);
    f("HasSeenNativePanel", HasSeenNativePanel);
  }
};

}  // namespace varnholt
