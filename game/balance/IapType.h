#pragma once
#include <cstdint>

namespace varnholt {

// What is sold for money.
enum class IapType : std::int32_t {
  PermanentDoubleBoost = 100,
  NoAds = 200,
  ExtendIdleCash1 = 301,
  ExtendIdleCash2 = 302,
  ExtendIdleCash3 = 303,
  SuperCashBundle = 400,
  InstantCashBundle = 500,
  EnergyBundle = 600,
  StarterPack = 700,
  Captain = 800
};

}  // namespace varnholt
