#pragma once
#include "base/container/Factory.h"
#include "game/balance/CaptainCashBundlesConfig.h"
#include "game/economy/CaptainCashPersistence.h"
#include "game/rewards/gifts/IConsumableModel.h"

namespace varnholt {

// Captain's coins out of the shop.
class CaptainCashConsumableModel final : public IConsumableModel {
 public:
  using Factory = varnholt::Factory<CaptainCashConsumableModel(std::int32_t itemId)>;
  CaptainCashConsumableModel(std::int32_t itemId, const CaptainCashBundlesConfig& captainCashPacks,
                             CaptainCashPersistence& captainCash)
      : _itemId(itemId),
        _packageAmount(captainCashPacks.GetPackage(itemId).CaptainCashAmount),
        _captainCash(captainCash) {}

  std::int32_t ItemId() const override { return _itemId; }
  void Activate(std::int32_t amount) override { _captainCash.Add(_packageAmount * amount); }

  double PackageAmount() const { return _packageAmount; }

 private:
  const std::int32_t _itemId;
  const double _packageAmount;
  CaptainCashPersistence& _captainCash;
};

}  // namespace varnholt
