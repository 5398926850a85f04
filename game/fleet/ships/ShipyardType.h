#pragma once
#include <cstdint>

namespace varnholt {

// From where a ship's panel was opened: the island, or the shipyard's inventory.
enum class ShipyardType : std::int32_t { Construction = 0, Inventory = 1 };

}  // namespace varnholt
