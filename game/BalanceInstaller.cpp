#include "game/BalanceInstaller.h"

#include "base/container/Context.h"
#include "game/balance/BattleShipConfig.h"
#include "game/balance/BoostCardsConfig.h"
#include "game/balance/BoostsBundlesConfig.h"
#include "game/balance/CaptainCashBundlesConfig.h"
#include "game/balance/CaptainIapConfig.h"
#include "game/balance/CaptainsConfig.h"
#include "game/balance/ConsecutiveAdConfig.h"
#include "game/balance/DailyRewardsConfig.h"
#include "game/balance/DockConfig.h"
#include "game/balance/EnergyBundlesConfig.h"
#include "game/balance/EnergyConfig.h"
#include "game/balance/EnergyIapBundleConfig.h"
#include "game/balance/IapDataConfig.h"
#include "game/balance/ImportEntityProvider.h"
#include "game/balance/InstantCashBundlesConfig.h"
#include "game/balance/RandomLootConfig.h"
#include "game/balance/RewardsSpriteConfig.h"
#include "game/balance/SagaBattlesData.h"
#include "game/balance/ShipPartsChestBundlesConfig.h"
#include "game/balance/ShipPartsGatchaData.h"
#include "game/balance/SuperCashIapBundleConfig.h"
#include "game/battle/adventure/AdventureBattleData.h"
#include "game/battle/adventure/AdventureBonusCollectibleData.h"
#include "game/daily/missions/MissionsData.h"
#include "game/daily/missions/MissionsDescriptionService.h"
#include "game/daily/news/WhatsNewConfig.h"
#include "game/fleet/ShipsData.h"
#include "game/fleet/captains/CaptainsData.h"
#include "game/fleet/captains/CaptainsGatchaData.h"
#include "game/fleet/docks/DocksData.h"
#include "game/fleet/shipyard/ShipPartExchangeData.h"
#include "platform/store/TestStoreConfig.h"

namespace varnholt {
namespace {

template <class... T>
void BindConfigs(Context& root) {
  (root.From([](const ImportEntityProvider& tables) { return std::make_unique<T>(tables.GetConfig<T>()); }),
   ...);
}

}  // namespace

void InstallBalance(Context& root) {
  root.Single<ShipsData>();
  root.Single<DocksData>();
  root.Single<CaptainsData>();
  root.Single<CaptainsGatchaData>();
  root.Single<SagaBattlesData>();
  root.Single<AdventureBattleData>();
  root.Single<AdventureBonusCollectibleData>();
  root.Single<ShipPartsGatchaData>();
  root.Single<ShipPartExchangeData>();
  BindConfigs<BattleShipConfig, BoostCardsConfig, BoostsBundlesConfig, CaptainCashBundlesConfig,
              CaptainIapConfig, CaptainsConfig, ConsecutiveAdConfig, DailyRewardsConfig, DockConfig,
              EnergyBundlesConfig, EnergyConfig, EnergyIapBundleConfig, IapDataConfig,
              InstantCashBundlesConfig, RandomLootConfig, RewardsSpriteConfig, ShipPartsChestBundlesConfig,
              SuperCashIapBundleConfig, TestStoreConfig, WhatsNewConfig>(root);
  root.Single<MissionsData>();
  root.Single<MissionTexts>();
  root.Single<MissionsDescriptionService>();
}

}  // namespace varnholt
