#pragma once
#include <cstdint>

#include "base/text/EnumHelper.h"
#include "platform/ads/IAdInfo.h"

namespace varnholt {

// What the player wants the video for.
enum class RewardedVideoPlacement : std::int32_t {
  DoubleIdleCash = 0,
  InstantCashShip = 1,
  AdBoost = 2,
  EnergyAd = 3,
  ForcedDockAd = 4,
  ForcedHireCaptain = 5
};
template <>
inline constexpr EnumName<RewardedVideoPlacement> enumNames<RewardedVideoPlacement>[] = {
    {RewardedVideoPlacement::DoubleIdleCash, "DoubleIdleCash"},
    {RewardedVideoPlacement::InstantCashShip, "InstantCashShip"},
    {RewardedVideoPlacement::AdBoost, "AdBoost"},
    {RewardedVideoPlacement::EnergyAd, "EnergyAd"},
    {RewardedVideoPlacement::ForcedDockAd, "ForcedDockAd"},
    {RewardedVideoPlacement::ForcedHireCaptain, "ForcedHireCaptain"}};

enum class RewardedVideoState : std::int32_t { Ready = 0, Refreshing = 1, Failed = 2, NoInternet = 3 };

enum class RewardedVideoResult : std::int32_t { Failed = 0, Finished = 1 };

// How a video ended, and what the network tells of it.
struct AdResponse {
  RewardedVideoResult Result{};
  IOptional<IAdInfo> Context = {};
};

}  // namespace varnholt
