#pragma once
#include "game/texts/LocalizationKeys.h"

namespace varnholt {

// What is said about savegames in the cloud.
class CloudSaveTexts final : public LocalizationKeys {
 public:
  using LocalizationKeys::LocalizationKeys;

  Text IfYouWishToSwitchTo(bool isAndroid) const {
    return Say("IfYouWishToSwitchPlatformDescription", Say(isAndroid ? "Apple" : "Android"));
  }
  Text ErrorCode(std::int32_t code) const { return Say("ErrorCode", code); }
};

}  // namespace varnholt
