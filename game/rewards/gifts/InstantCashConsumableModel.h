#pragma once
#include "base/container/Factory.h"
#include "game/economy/CashPersistence.h"
#include "game/rewards/gifts/IConsumableModel.h"
#include "game/rewards/gifts/InstantCashModel.h"

namespace varnholt {

// Hours of the fleet's work, paid at once.
class InstantCashConsumableModel final : public IConsumableModel {
 public:
  using Factory = varnholt::Factory<InstantCashConsumableModel(std::int32_t itemId)>;
  InstantCashConsumableModel(std::int32_t itemId, IDisposer& life, const InstantCashBundlesConfig& cashPacks,
                             const InstantCashModel& instantCash, CashPersistence& cash)
      : _itemId(itemId),
        _seconds(cashPacks.GetPackage(itemId).Seconds),
        _amount(instantCash.GetInstantCashAmount(_seconds, life)),
        _cash(cash) {}

  std::int32_t ItemId() const override { return _itemId; }
  void Activate(std::int32_t amount) override { _cash.Add(_amount.Value() * amount); }

  std::int64_t InstantCashSeconds() const { return _seconds; }
  const IReadOnlyReactiveProperty<double>& InstantCashAmount() const { return _amount; }

 private:
  const std::int32_t _itemId;
  const std::int64_t _seconds;
  const IReadOnlyReactiveProperty<double> _amount;
  CashPersistence& _cash;
};

}  // namespace varnholt
