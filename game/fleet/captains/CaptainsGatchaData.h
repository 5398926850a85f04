#pragma once
#include <array>
#include <map>
#include <utility>
#include <vector>

#include "game/balance/CaptainGatchaIdentifierEntity.h"

namespace varnholt {

class ImportEntityProvider;

// The draws that captains are won in. Asking for a draw that no table knows throws.
class CaptainsGatchaData {
 public:
  using Loot = std::vector<std::pair<std::int32_t, std::int32_t>>;  // captains and their weights
  explicit CaptainsGatchaData(const ImportEntityProvider& tables);

  double Cost(std::int32_t gatchaId) const { return Draw(gatchaId).Cost; }  // in captain's coins
  const Loot& LootTable(std::int32_t gatchaId) const;
  // They come aboard in another way; only then there are more cards of them.
  static constexpr std::array CaptainsThatNeedToBeUnlockedFirst{1, 4};

 private:
  using Row = CaptainGatchaIdentifierEntity::Param;
  const Row& Draw(std::int32_t gatchaId) const;

  std::map<std::int32_t, Row> _draws;
  std::map<std::int32_t, Loot> _loot;
};

}  // namespace varnholt
