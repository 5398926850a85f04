#pragma once
#include "game/balance/CaptainIapConfig.h"
#include "game/economy/StatisticsPersistence.h"
#include "game/economy/purchases/IapPersistence.h"
#include "game/fleet/captains/CaptainAbilityLocalizationService.h"
#include "game/fleet/captains/CaptainsPool.h"
#include "game/fleet/docks/DocksPoolPersistence.h"
#include "game/idle/IdleCashModel.h"
#include "game/screen/tutorial/TutorialPersistence.h"
#include "game/shop/offers/OfferTexts.h"

namespace varnholt {

// Where offers look up who has use for them, and what their words and pictures are made from.
struct OfferSources {
  const DocksPoolPersistence& OwnDocks;
  const StatisticsPersistence& Statistics;
  const TutorialPersistence& Tutorial;
  const IapDataConfig& Products;
  IapPersistence& Purchases;
  const IdleCashModel& IdleCash;
  const CaptainIapConfig& CaptainsForMoney;
  const CaptainsPool& Captains;
  const CaptainsData& CaptainTable;
  const CaptainAbilityLocalizationService& Abilities;
  const OfferTexts& Texts;
};

}  // namespace varnholt
