#pragma once
#include "base/container/Serves.h"
#include "game/fleet/captains/CaptainAbilityLocalizationService.h"
#include "game/fleet/captains/CaptainsPool.h"
#include "game/rewards/ICaptainRewardOverlayDtoFactory.h"

namespace varnholt {

// Shows captains by portrait, name and what they can do.
class CaptainRewardOverlayDtoFactory final : public ICaptainRewardOverlayDtoFactory {
 public:
  using Interfaces = Serves<ICaptainRewardOverlayDtoFactory>;
  CaptainRewardOverlayDtoFactory(const CaptainsData& captainTable, const CaptainsPool& captains,
                                 const CaptainAbilityLocalizationService& abilities)
      : _captainTable(captainTable), _captains(captains), _abilities(abilities) {}

  RewardOverlayDto CreateUnlockRewardDto(std::int32_t captainId) const override;
  RewardOverlayDto CreateRankUpRewardDto(std::int32_t captainId) const override;
  std::optional<RewardOverlayDto> CreateNewStarDto(std::int32_t captainId) const override;

 private:
  CaptainRewardCard Card(std::int32_t captainId) const;
  std::string Ability(std::int32_t captainId, std::int32_t level, std::int32_t stars,
                      std::optional<Color> valueColor = {}) const;
  std::string Stars(std::int32_t captainId, std::int32_t stars) const;

  const CaptainsData& _captainTable;
  const CaptainsPool& _captains;
  const CaptainAbilityLocalizationService& _abilities;
};

}  // namespace varnholt
