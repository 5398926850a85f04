#pragma once
#include "base/container/Serves.h"
#include "game/balance/BoostsBundlesConfig.h"
#include "game/economy/SuperCashPersistence.h"
#include "game/economy/boosts/BoostPersistence.h"
#include "game/fleet/captains/CaptainsPool.h"
#include "game/rewards/ICaptainRewardOverlayDtoFactory.h"
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/rewards/gifts/ConsumablePool.h"
#include "game/rewards/gifts/IRewardProcessor.h"
#include "game/rewards/gifts/RewardTexts.h"
#include "game/rewards/gifts/SpriteService.h"

namespace varnholt {

// Gives the player whatever was earned, won or bought, and then lets it be celebrated.
class RewardProcessor final : public IRewardProcessor {
 public:
  using Interfaces = Serves<IRewardProcessor>;
  struct Surroundings {
    CashPersistence& Cash;
    SuperCashPersistence& SuperCash;
    EnergyPersistence& Energy;
    CaptainCashPersistence& CaptainCash;
    BoostPersistence& Boosts;
    const BoostsBundlesConfig& BoostPackages;
    const CaptainsPool& Captains;
    const ICaptainRewardOverlayDtoFactory& CaptainRewards;
    const ConsumablePool& Consumables;
    const ShipsData& Ships;
    const SpriteService& Sprites;
    const RewardTexts& Texts;
    const IRewardOverlayTrigger& Overlay;
  };
  explicit RewardProcessor(const Surroundings& around) : _around(around) {}

  void ProcessReward(const RewardItem& item, bool silent) override;

 private:
  void Give(const RewardItem& item);
  void Announce(const RewardItem& item) const;

  const Surroundings& _around;
};

}  // namespace varnholt
