#pragma once
#include <cstdint>

#include "base/text/EnumHelper.h"

namespace varnholt {

// What a player can be given. Tables and offers store the numbers; beside them stands which one, and how
// much.
enum class RewardType : std::int32_t {
  SoftCurrency = 1,            // gold
  InstantCashConsumable = 10,  // gold for so many hours: which item, how many of it
  PremiumCurrency = 40,        // gems
  Energy = 50,
  Boost = 60,    // which boost, how many times as long
  Captain = 70,  // who, how many stars
  CaptainCash = 80,
  ShipPartsChestsConsumable = 100,  // which chest, how many
  BlueprintsConsumable = 200,       // of which type of ship
  Artifact = 300,                   // these two only name things: nobody is ever given them as a reward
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
