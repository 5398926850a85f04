#pragma once
#include "base/container/IInitializable.h"
#include "base/reactive/Scheduler.h"
#include "game/economy/StatisticsPersistence.h"
#include "game/shell/savegame/ISavegameScheduler.h"
#include "game/videos/ads/IAdService.h"
#include "game/videos/ads/VideoTrigger.h"

namespace varnholt {

// Counts what was watched, and keeps at once what it brought: nobody watches the same video twice for it.
class WatchedAds final : public IInitializable {
 public:
  WatchedAds(IDisposer& life, const IAdService& ads, StatisticsPersistence& statistics,
             VideoTrigger& videoNews, ISavegameScheduler& saving, Scheduler& time)
      : _life(life),
        _ads(ads),
        _statistics(statistics),
        _videoNews(videoNews),
        _saving(saving),
        _time(time) {}
  void Initialize() override {
    _ads.AdWatchedCallback().Subscribe(_life, [this] { _statistics.IncreaseAdWatchedCount(); });
    _ads.AdProcessedCallback().Subscribe(_life, [this] {
      _videoNews.EmitVideoRewarded();
      // By the next frame everybody else has heard of it, and has given the reward.
      _time.NextFrame(_life, [this] { _saving.SaveAll(); });
    });
  }

 private:
  IDisposer& _life;
  const IAdService& _ads;
  StatisticsPersistence& _statistics;
  VideoTrigger& _videoNews;
  ISavegameScheduler& _saving;
  Scheduler& _time;
};

}  // namespace varnholt
