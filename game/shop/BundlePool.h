#pragma once
#include <algorithm>
#include <deque>
#include <vector>

#include "base/container/Serves.h"
#include "game/balance/CaptainCashBundlesConfig.h"
#include "game/balance/EnergyBundlesConfig.h"
#include "game/balance/InstantCashBundlesConfig.h"
#include "game/balance/ShipPartsChestBundlesConfig.h"
#include "game/balance/ShipPartsGatchaData.h"
#include "game/shop/BundleModel.h"

namespace varnholt {

// All that is sold for gems. What has no price is only won.
class BundlePool final : public IBundlePool {
 public:
  using Interfaces = Serves<IBundlePool, BundlePool>;
  struct Surroundings {
    const CaptainCashBundlesConfig& CaptainCashPacks;
    const EnergyBundlesConfig& EnergyPacks;
    const BoostsBundlesConfig& BoostPacks;
    const ShipPartsChestBundlesConfig& ChestLooks;
    const ShipPartsGatchaData& ChestTable;
    const InstantCashBundlesConfig& CashPacks;
  };
  BundlePool(const Surroundings& goods, const BundleModel::Surroundings& around);

  std::vector<BundleModel*> GetPurchasableModels(IGPType type);
  IBundleModel& GetPurchasableModel(std::int32_t id) override;
  bool ContainsItem(std::int32_t id) const override {
    return std::ranges::find(_bundles, id, &BundleModel::Id) != _bundles.end();
  }

 private:
  std::deque<BundleModel> _bundles;
};

}  // namespace varnholt
