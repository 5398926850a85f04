/*
 * Keeps one flag, whether energy is offered now, and the timer and watch behind it. Initialize
 * starts the round, AwaitNeed raises the flag, and PlayAd lowers it when the video's round is
 * over.
 */
#pragma once
#include "base/container/IInitializable.h"
#include "base/time/SyncedCountdownTimer.h"
#include "game/balance/EnergyConfig.h"
#include "game/economy/EnergyPersistence.h"
#include "game/screen/tutorial/TutorialPersistence.h"
#include "game/videos/ads/VideoRewards.h"
#include "game/videos/energyad/EnergyAdTexts.h"

namespace varnholt {

// Now and then, players with little energy left are offered some for a video.
class EnergyAdModel final : public IInitializable {
 public:
  struct Surroundings {
    const EnergyConfig& EnergyRules;
    EnergyPersistence& Energy;
    const TutorialPersistence& Tutorial;
    VideoRewards& OfferedVideos;
    const EnergyAdTexts& Texts;
    Scheduler& Time;
    const IDispatcher& Dispatcher;
  };
  EnergyAdModel(IDisposer& life, const Surroundings& around)
      : _life(life), _around(around), _interval(around.Time, around.Dispatcher, life) {}
  void Initialize() override;

  const IReadOnlyReactiveProperty<bool>& ShouldShowAdPlacement() const { return _shouldShow; }
  void PlayAd();
  void ShowBubble() { _shouldShow.Set(true); }  // for testers

 private:
  // Called at the start and with each grant, so the pause runs from the last gift.
  void StartInterval() { _interval.StartFromNow(_around.EnergyRules.AdInterval); }
  void AwaitNeed();
  RewardOverlayDto Grant();

  IDisposer& _life;
  // Only a reference is kept, so the surroundings must outlive the model.
  const Surroundings& _around;
  SyncedCountdownTimer _interval;
  ReactiveProperty<bool> _shouldShow;
  // Holds a single watch: a further AwaitNeed replaces the one before and doesn't add a second.
  SerialDisposable _awaiting;
};

}  // namespace varnholt
