#pragma once
#include <cstdint>

namespace varnholt {

// Something that does its work as soon as the player has it.
class IConsumableModel {
 public:
  virtual ~IConsumableModel() = default;
  virtual void Activate(std::int32_t amount) = 0;
  virtual std::int32_t ItemId() const = 0;
};

}  // namespace varnholt
