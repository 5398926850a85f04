#pragma once
#include <cstdint>
#include <string>

#include "base/records/Fields.h"

namespace varnholt {

// How energy grows back, and what a video brings of it.
struct EnergyConfig {
  static constexpr const char* kConfig = "EnergyConfig";
  std::int32_t CapAmount = 0;  // growing ends here; what is won or bought may lie above it
  std::int32_t RechargeAmount = 0;
  std::int32_t RechargeTimeInSeconds = 0;
  std::int32_t AdEnergyAmount = 0;
  std::int32_t AdInterval = 0;  // seconds until the next video
  std::int32_t MaxAmmoForAdToBeShown = 0;
  std::string EnergyAdRewardSprite;
  void Tell(Fields& f) {
    f("CapAmount", CapAmount);
    f("RechargeAmount", RechargeAmount);
    f("RechargeTimeInSeconds", RechargeTimeInSeconds);
    f("AdEnergyAmount", AdEnergyAmount);
    f("AdInterval", AdInterval);
    f("MaxAmmoForAdToBeShown", MaxAmmoForAdToBeShown);
    f("EnergyAdRewardSprite", EnergyAdRewardSprite);
  }
};

}  // namespace varnholt
