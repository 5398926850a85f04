/*
 * Tells docked ships, ships at sea and stored ships apart.
 */
#pragma once
#include <cstdint>

namespace varnholt {

enum class ShipLocation : std::int32_t { Docked = 1, Sailing = 10, Inventory = 30 };

}  // namespace varnholt
