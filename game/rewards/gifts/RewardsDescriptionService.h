#pragma once
#include "game/balance/BoostsBundlesConfig.h"
#include "game/balance/InstantCashBundlesConfig.h"
#include "game/balance/RewardType.h"
#include "game/fleet/ShipsData.h"
#include "game/fleet/captains/CaptainsData.h"
#include "game/rewards/gifts/RewardTexts.h"

namespace varnholt {

// The few words that stand beside a reward's picture. Each list has its own; a reward that it never shows
// throws.
class RewardsDescriptionService {
 public:
  struct Surroundings {
    const ShipsData& Ships;
    const CaptainsData& Captains;
    const InstantCashBundlesConfig& InstantCash;
    const BoostsBundlesConfig& Boosts;
    const RewardTexts& Texts;
  };
  explicit RewardsDescriptionService(const Surroundings& around) : _around(around) {}

  std::string GetBattleRewardText(RewardType type, double amount, std::int32_t subType) const;
  std::string GetDailyRewardsDescription(RewardType type, std::int32_t subType, std::int32_t amount) const;
  std::string GetMissionsRewardsDescription(RewardType type, std::int32_t subType, std::int32_t amount) const;
  std::string GetRewardOfferTitle(RewardType type, std::int32_t subType) const;
  std::string GetRewardOfferDescription(RewardType type, double amount, std::int32_t subType) const;

 private:
  std::string Blueprint(std::int32_t shipType) const;
  std::string Chest(std::int32_t chestId) const;
  std::string Hours(std::int32_t instantCash) const;

  const Surroundings& _around;
};

}  // namespace varnholt
