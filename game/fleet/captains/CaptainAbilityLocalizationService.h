#pragma once
#include <optional>

#include "game/fleet/captains/CaptainAbilityType.h"
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// Says in one line what a captain can do.
class CaptainAbilityLocalizationService final : public LocalizationKeys {
 public:
  using LocalizationKeys::LocalizationKeys;

  // The duration is in seconds; 0 is not spoken of. A colour makes the value stand out.
  Text GetShortDescription(CaptainAbilityType abilityType, double value, double duration,
                           std::optional<Color> valueColor = {}) const;

 private:
  static Text Value(CaptainAbilityType abilityType, double value);
};

}  // namespace varnholt
