#pragma once
#include "game/balance/RewardItem.h"
#include "game/balance/ShipPartsGatchaData.h"
#include "game/captains/CaptainsData.h"
#include "game/fleet/ShipsData.h"

namespace varnholt {

// Says in a word which chest, ship or captain a reward is.
class RewardTypeSubtypeFetcher {
 public:
  RewardTypeSubtypeFetcher(const ShipPartsGatchaData& chests, const ShipsData& ships,
                           const CaptainsData& captains)
      : _chests(chests), _ships(ships), _captains(captains) {}

  std::string SubTypeToString(const RewardItem& rewardItem) const;  // without blanks
  std::string GetCaptainName(std::int32_t id) const { return _captains.GetCaptainName(id); }

 private:
  std::string Description(const RewardItem& rewardItem) const;

  const ShipPartsGatchaData& _chests;
  const ShipsData& _ships;
  const CaptainsData& _captains;
};

}  // namespace varnholt
