#pragma once
#include <cstdint>

namespace varnholt {

// Where a new ship goes.
enum class ShipDeliveryLocation : std::int32_t { Dock = 0, Inventory = 1 };

}  // namespace varnholt
