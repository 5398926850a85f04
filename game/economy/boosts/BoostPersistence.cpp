#include "game/economy/boosts/BoostPersistence.h"

namespace varnholt {

BoostPersistence::BoostPersistence(IDisposer& life, BoostPoolSavegame& savegame, const WallClock& clock,
                                   IMVPLogger& log)
    : _savegame(savegame), _clock(clock) {
  auto& saved = savegame.BoostSavegames;
  for (std::size_t i = 0; i < saved.size(); ++i) {
    const auto same = std::ranges::find(saved.begin(), saved.begin() + static_cast<std::ptrdiff_t>(i),
                                        saved[i].Factor, &BoostSavegame::Factor);
    if (same != saved.begin() + static_cast<std::ptrdiff_t>(i)) {
      log.Error("Two boosts of one factor: the one that ends later stays.");
      if (Read(*same).BoostTimeInterval.ToTimestamp < Read(saved[i]).BoostTimeInterval.ToTimestamp)
        *same = saved[i];
      saved.erase(saved.begin() + static_cast<std::ptrdiff_t>(i--));
    }
  }
  for (const BoostSavegame& boost : saved) _boosts.Add(Boost(Read(boost)));
  clock.KeepPast(life, [this](const ClockChange& change) {
    for (std::size_t i = 0; i < _boosts.Items().size(); ++i) {
      BoostSavegame& boost = _savegame.BoostSavegames[i];
      boost.StartTimestamp = change.Past(boost.StartTimestamp.Time());
      _boosts[i].SetForced(Read(boost));
    }
  });
}

void BoostPersistence::AddBoostTime(std::int64_t seconds, double factor) {
  auto& saved = _savegame.BoostSavegames;
  const DateTime now = _clock.UtcNow();
  const auto known = std::ranges::find(saved, factor, &BoostSavegame::Factor);
  if (known == saved.end()) {
    saved.push_back({now, seconds, factor});
    _boosts.Add(Boost(Read(saved.back())));
    return;
  }
  const auto& boost = _boosts[static_cast<std::size_t>(known - saved.begin())];
  *known = {now, seconds + boost.Value().SecondsLeft(now), factor};
  boost.Set(Read(*known));
}

TimedBoost BoostPersistence::Read(const BoostSavegame& boost) {
  return {DateTimeInterval::Of(boost.StartTimestamp.Time(), boost.ActiveTime), boost.Factor,
          BoostType::Additive};
}

}  // namespace varnholt
