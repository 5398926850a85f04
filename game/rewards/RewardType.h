#pragma once
#include <cstdint>

#include "base/text/EnumHelper.h"

namespace varnholt {

// What can be won, found or bought.
enum class RewardType : std::int32_t {
  SoftCurrency = 1,
  InstantCashConsumable = 10,
  PremiumCurrency = 40,
  Energy = 50,
  Boost = 60,
  Captain = 70,
  CaptainCash = 80,
  ShipPartsChestsConsumable = 100,
  BlueprintsConsumable = 200,
  Artifact = 300,
  Ship = 301
};

template <>
inline constexpr EnumName<RewardType> enumNames<RewardType>[] = {
    {RewardType::SoftCurrency, "SoftCurrency"},
    {RewardType::InstantCashConsumable, "InstantCashConsumable"},
    {RewardType::PremiumCurrency, "PremiumCurrency"},
    {RewardType::Energy, "Energy"},
    {RewardType::Boost, "Boost"},
    {RewardType::Captain, "Captain"},
    {RewardType::CaptainCash, "CaptainCash"},
    {RewardType::ShipPartsChestsConsumable, "ShipPartsChestsConsumable"},
    {RewardType::BlueprintsConsumable, "BlueprintsConsumable"},
    {RewardType::Artifact, "Artifact"},
    {RewardType::Ship, "Ship"}};

}  // namespace varnholt
