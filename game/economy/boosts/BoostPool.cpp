#include "game/economy/boosts/BoostPool.h"

#include <cmath>

namespace varnholt {

BoostPool::BoostPool(IDisposer& life, const BoostPersistence& timedBoosts, const AdBoostPersistence& video,
                     Scheduler& time, const IDispatcher& dispatcher)
    : _life(life), _time(time), _dispatcher(dispatcher), _soonest(life) {
  Add(video.Boost());
  for (const auto& boost : timedBoosts.Boosts()) Add(boost);
  timedBoosts.Boosts().ObserveAdd().Subscribe(life, [this](const auto& added) { Add(added.item); });
}

void BoostPool::Add(const IReadOnlyReactiveProperty<TimedBoost>& boost) {
  _boosts.push_back(std::make_unique<TimedBoostModel>(_life, boost, _time, _dispatcher));
  _boosts.back()
      ->RemainingActiveTime()
      .Select([](std::int64_t seconds) { return seconds > 0; })
      .DistinctUntilChanged()
      .Subscribe(_life, [this] { Combine(); });
}

std::vector<TimedBoost> BoostPool::GetAllBoosts() const {
  std::vector<TimedBoost> all;
  for (const auto& boost : _boosts) all.push_back(boost->Boost());
  return all;
}

void BoostPool::Combine() {
  std::vector<TimedBoost> active;
  const TimedBoostModel* soonest = nullptr;
  for (const auto& boost : _boosts) {
    if (!boost->IsActive()) continue;
    active.push_back(boost->Boost());
    if (!soonest || boost->RemainingActiveTime().Value() < soonest->RemainingActiveTime().Value())
      soonest = boost.get();
  }
  _soonest.Reset();
  if (soonest)
    soonest->RemainingActiveTime().Subscribe(_soonest,
                                             [this](std::int64_t seconds) { _smallestTime.Set(seconds); });
  else
    _smallestTime.Set(0);
  _factor.Set(std::nearbyint(TotalFactor(active) * 100) / 100);
}

}  // namespace varnholt
