#pragma once
#include <cstdint>
#include <string>

namespace varnholt {

enum class RewardType : std::int32_t;
struct RewardSources;

// The few words that stand beside a reward's picture. Each list has its own; a reward that it never shows
// throws.
class RewardsDescriptionService {
 public:
  explicit RewardsDescriptionService(const RewardSources& sources) : _sources(sources) {}

  std::string GetBattleRewardText(RewardType type, double amount, std::int32_t subType) const;
  std::string GetDailyRewardsDescription(RewardType type, std::int32_t subType, std::int32_t amount) const;
  std::string GetMissionsRewardsDescription(RewardType type, std::int32_t subType, std::int32_t amount) const;
  std::string GetRewardOfferTitle(RewardType type, std::int32_t subType) const;
  std::string GetRewardOfferDescription(RewardType type, double amount, std::int32_t subType) const;

 private:
  const RewardSources& _sources;
};

}  // namespace varnholt
