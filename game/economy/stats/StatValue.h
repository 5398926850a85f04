#pragma once
#include "base/collections/LazyValue.h"
#include "base/container/Factory.h"
#include "base/reactive/CombineLatest.h"
#include "game/economy/stats/BonusTree.h"

namespace varnholt {

// A value that follows from a level, or from other values.
class IStatValue {
 public:
  virtual ~IStatValue() = default;
  virtual const IReadOnlyReactiveProperty<double>& CurrentValue() const = 0;
  virtual varnholt::StatType StatType() const = 0;
};

// The formulas behind them: from a level, and from two other values.
class IStatCalculator0 {
 public:
  virtual ~IStatCalculator0() = default;
  virtual double CalculateValue(std::int32_t level) const = 0;
};
class IStatCalculator2 {
 public:
  virtual ~IStatCalculator2() = default;
  virtual double CalculateValue(double stat1, double stat2) const = 0;
};

// Nothing is calculated before somebody asks.
class AbstractStatValue : public IStatValue {
 public:
  const IReadOnlyReactiveProperty<double>& CurrentValue() const final { return _value.Value(); }
  varnholt::StatType StatType() const final { return _type; }

 protected:
  AbstractStatValue(varnholt::StatType type, IDisposer& life, Observable<double> value)
      : _type(type), _value([value = std::move(value), &life] { return ToProperty(value, life); }) {}

 private:
  const varnholt::StatType _type;
  const LazyValue<IReadOnlyReactiveProperty<double>> _value;
};

// What the level is worth, with all bonuses for it.
class StatValueBasic final : public AbstractStatValue {
 public:
  using Factory = varnholt::Factory<StatValueBasic(
      varnholt::StatType type, const IStatCalculator0& calculator, const Observable<std::int32_t>& level)>;
  StatValueBasic(varnholt::StatType type, const IStatCalculator0& calculator,
                 const Observable<std::int32_t>& level, BonusTree& bonuses, IDisposer& life)
      : AbstractStatValue(
            type, life,
            CombineLatest(
                level, bonuses.GetNode(EnumHelper<varnholt::StatType>::NameOf(type))->CompleteBonusFactor(),
                [&calculator](std::int32_t now, double factor) {
                  return calculator.CalculateValue(now) * factor;
                })) {}
};

class StatValue2 final : public AbstractStatValue {
 public:
  using Factory = varnholt::Factory<StatValue2(varnholt::StatType type, const IStatCalculator2& calculator,
                                               const IStatValue& stat1, const IStatValue& stat2)>;
  StatValue2(varnholt::StatType type, const IStatCalculator2& calculator, const IStatValue& stat1,
             const IStatValue& stat2, IDisposer& life)
      : AbstractStatValue(type, life,
                          CombineLatest(stat1.CurrentValue(), stat2.CurrentValue(),
                                        [&calculator](double first, double second) {
                                          return calculator.CalculateValue(first, second);
                                        })) {}
};

}  // namespace varnholt
