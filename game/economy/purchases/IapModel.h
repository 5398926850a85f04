#pragma once
#include "base/container/IInitializable.h"
#include "game/balance/CaptainIapConfig.h"
#include "game/balance/EnergyIapBundleConfig.h"
#include "game/balance/SuperCashIapBundleConfig.h"
#include "game/economy/purchases/IapPersistence.h"
#include "game/economy/purchases/IapService.h"
#include "game/reports/analytics/IAnalyticsLogger.h"
#include "game/rewards/gifts/IRewardProcessor.h"
#include "game/shell/savegame/ISavegameScheduler.h"

namespace varnholt {

// Gives the island what was paid for: once, whatever moment the game ends at. The store hears of it only when
// the savegame holds it; until then it would deliver it again.
class IapModel final : public IInitializable {
 public:
  struct Surroundings {
    IapService& Store;
    IapPersistence& Purchases;
    const IapDataConfig& Products;
    const SuperCashIapBundleConfig& Gems;
    const EnergyIapBundleConfig& EnergyForMoney;
    const CaptainIapConfig& CaptainsForMoney;
    IRewardProcessor& Rewards;
    IAnalyticsLogger& Diary;
    ISavegameScheduler& Saving;
  };
  IapModel(IDisposer& life, const Surroundings& around) : _life(life), _around(around) {}
  void Initialize() override;

 private:
  void Take(const StoreProduct& purchase);
  void Grant(const IapData& product);

  IDisposer& _life;
  const Surroundings& _around;
};

}  // namespace varnholt
