#pragma once
#include <string>
#include <vector>

namespace varnholt {

// Who fights where the next time: a ship's id for each slot, or nothing.
class IBattleFormation {
 public:
  virtual ~IBattleFormation() = default;
  virtual const std::vector<std::string>& BattleFormation() const = 0;
  virtual void SetBattleFormation(const std::vector<std::string>& shipIds) = 0;
};

}  // namespace varnholt
