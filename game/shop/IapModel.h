#pragma once
#include "game/balance/CaptainIapConfig.h"
#include "game/balance/EnergyIapBundleConfig.h"
#include "game/balance/SuperCashIapBundleConfig.h"
#include "game/gifts/IRewardProcessor.h"
#include "game/savegame/ISavegameScheduler.h"
#include "game/shop/IapSavegame.h"
#include "game/shop/IapService.h"

namespace varnholt {

// Gives the island what was paid for: once, whatever moment the game ends at. The store hears of it only when
// the savegame holds it; until then it would deliver it again.
class IapModel final : public IInitializable {
 public:
  using Interfaces = Serves<IapModel>;
  struct Surroundings {
    const IapDataConfig& Products;
    const SuperCashIapBundleConfig& Gems;
    const EnergyIapBundleConfig& Energy;
    const CaptainIapConfig& Captains;
    IRewardProcessor& Rewards;
    ISavegameScheduler& Savegames;
  };
  IapModel(IDisposer& life, IapSavegame& savegame, IapService& store, const Surroundings& around)
      : _life(life), _savegame(savegame), _store(store), _around(around) {}
  void Initialize() override;

 private:
  void Take(const StoreProduct& purchase);
  void Grant(const IapData& product);
  std::vector<RewardItem> Contents(const IapData& product) const;

  IDisposer& _life;
  IapSavegame& _savegame;
  IapService& _store;
  const Surroundings& _around;
};

}  // namespace varnholt
