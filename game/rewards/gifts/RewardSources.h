#pragma once
#include "game/balance/BoostsBundlesConfig.h"
#include "game/economy/SuperCashPersistence.h"
#include "game/economy/boosts/BoostPersistence.h"
#include "game/fleet/captains/CaptainsPool.h"
#include "game/rewards/ICaptainRewardOverlayDtoFactory.h"
#include "game/rewards/gifts/ConsumablePool.h"
#include "game/rewards/gifts/RewardTexts.h"
#include "game/rewards/gifts/SpriteService.h"

namespace varnholt {

// Where rewards go, and where their words and pictures come from.
struct RewardSources {
  CashPersistence& Cash;
  SuperCashPersistence& SuperCash;
  EnergyPersistence& Energy;
  CaptainCashPersistence& CaptainCash;
  BoostPersistence& TimedBoosts;
  const BoostsBundlesConfig& BoostPacks;
  const CaptainsData& CaptainTable;
  const CaptainsPool& Captains;
  const ICaptainRewardOverlayDtoFactory& CaptainCelebrations;
  const ConsumablePool& Consumables;
  const InstantCashBundlesConfig& CashPacks;
  const ShipsData& ShipTable;
  const SpriteService& Pictures;
  const RewardTexts& Texts;
};

}  // namespace varnholt
