#include "game/economy/EnergyModel.h"

#include <algorithm>

namespace varnholt {

EnergyModel::EnergyModel(IDisposer& life, EnergyPersistence& energy, const EnergyConfig& energyRules,
                         const IDispatcher& dispatcher, Scheduler& time)
    : _life(life),
      _energy(energy),
      _energyRules(energyRules),
      _dispatcher(dispatcher),
      _time(time),
      _maxEnergy(ToProperty(energy.Amount().Select([this](double amount) { return IsFull(amount); }), life)),
      _countdown(time, dispatcher, life),
      _growing(life) {}

void EnergyModel::Initialize() {
  GrowWhileAway();
  const double now = _energy.Amount().Value();
  _energy.Amount().Pairwise(now).Subscribe(_life, [this](const std::pair<double, double>& change) {
    if (IsFull(change.first)) _energy.SetTimerNow();  // only now can it begin to grow
    IsFull(change.second) ? _growing.Reset() : AwaitNext();
  });
  _dispatcher.OnApplicationPause().Subscribe(
      _life, [this](bool away) { away ? _growing.Reset() : GrowWhileAway(); });
}

std::int64_t EnergyModel::Elapsed() const {
  return (_time.UtcNow() - _energy.LastRechargedTimestamp().Value()).Ticks / TimeSpan::kPerSecond;
}

void EnergyModel::GrowWhileAway() {
  const std::int64_t grown = Elapsed() / _energyRules.RechargeTimeInSeconds;
  grown < 1 ? AwaitNext() : Grow(static_cast<double>(grown));
}

void EnergyModel::Grow(double amount) {
  const double left = _energyRules.CapAmount - _energy.Amount().Value();
  if (left > 0) _energy.AddRecharge(std::min(amount, left));
}

void EnergyModel::AwaitNext() {
  if (_maxEnergy.Value()) return;
  _growing.Reset();
  const std::int64_t elapsed = Elapsed(), rest = _energyRules.RechargeTimeInSeconds - elapsed;
  if (elapsed < 1) _energy.SetTimerNow();
  _countdown.StartFromNow(rest < 1 ? _energyRules.RechargeTimeInSeconds : rest);
  _countdown.IsExpired().IfTrue().First().Subscribe(_growing, [this] { Grow(_energyRules.RechargeAmount); });
}

}  // namespace varnholt
