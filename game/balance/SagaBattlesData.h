#pragma once
#include <cstdint>
#include <limits>
#include <vector>

namespace varnholt {

class ImportEntityProvider;

// Which saga level pays which blueprint.
class SagaBattlesData {
 public:
  static constexpr std::int32_t kNever = std::numeric_limits<std::int32_t>::max();
  explicit SagaBattlesData(const ImportEntityProvider& tables);

  // The level whose first win pays it; 0 for those every player has.
  std::int32_t GetBlueprintUnlockPoint(std::int32_t shipType) const;
  // Ship types, in the order in which a player who has won that level gets their blueprints.
  std::vector<std::int32_t> GetNextShipBlueprintsAfterBattleLevel(std::int32_t battleLevel) const;

 private:
  struct Blueprint {
    std::int32_t level, shipType;
  };
  std::vector<Blueprint> _blueprints;  // by level
};

}  // namespace varnholt
