#pragma once
#include <algorithm>
#include <queue>

#include "base/container/IInitializable.h"
#include "base/reactive/Scheduler.h"
#include "game/panels/PanelManagementService.h"

namespace varnholt {

// Lets rewards come one after the other, and none while a panel is open that holds them back.
template <class T>
class RewardQueue : public IInitializable {
 public:
  RewardQueue(IDisposer& life, const Observable<T>& rewards, const PanelManagementService& panels,
              Scheduler& scheduler)
      : _life(life), _rewards(rewards), _panels(panels), _scheduler(scheduler) {}

  void Initialize() override {
    _rewards.Subscribe(_life, [this](const T& reward) {
      _waiting.push(reward);
      TryToShow();
    });
    constexpr std::int64_t kPause = 200;  // the closed panel needs half of it to leave
    _panels.OpenPanelViews().ObserveRemove().Subscribe(_life, [this](const PanelView* closed) {
      if (closed->HoldsRewardsBack()) _scheduler.After(_life, kPause, [this] { TryToShow(); });
    });
  }

  const Observable<T>& ShowOverlay() const { return _showOverlay; }  // now

 private:
  void TryToShow() {
    const auto& open = _panels.OpenPanelViews();
    const auto holdsBack = [](const PanelView* panel) { return panel->HoldsRewardsBack(); };
    // Whoever shows one opens a panel, and that holds the next one back.
    while (!_waiting.empty() && std::ranges::none_of(open, holdsBack)) {
      const T next = std::move(_waiting.front());
      _waiting.pop();
      _showOverlay.OnNext(next);
    }
  }

  IDisposer& _life;
  const Observable<T>& _rewards;
  const PanelManagementService& _panels;
  Scheduler& _scheduler;
  std::queue<T> _waiting;
  Subject<T> _showOverlay;
};

}  // namespace varnholt
