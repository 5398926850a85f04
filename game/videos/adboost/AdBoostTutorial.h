#pragma once
#include "base/container/IInitializable.h"
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/screen/panels/PanelManagementService.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "game/screen/tutorial/TutorialPersistence.h"
#include "game/videos/adboost/AdBoostPanelView.h"
#include "game/videos/adboost/AdTimedBoostModel.h"

namespace varnholt {

// Reminds the player of the new boost, and has its tower built at the first visit.
class AdBoostTutorial final : public IInitializable {
 public:
  struct Surroundings {
    const TutorialPersistence& Tutorial;
    const AdTimedBoostModel& Boost;
    const PanelManagementService& Panels;
    const IRewardOverlayTrigger& Rewards;
    const LocalizationKeys& Texts;
  };
  AdBoostTutorial(IDisposer& life, const Surroundings& around) : _life(life), _around(around) {}
  void Initialize() override {
    if (TutorialCompleted().Value()) return;
    _around.Boost.IsUnlocked().IfTrue().First().Subscribe(_life, [this] {
      _shouldShowNoveltyReminder.Set(true);
      ForPanel<AdBoostPanelView>(_around.Panels.PanelOpened()).First().Subscribe(_life, [this] {
        Celebrate();
      });
    });
  }

  const IReadOnlyReactiveProperty<bool>& ShouldShowNoveltyReminder() const {
    return _shouldShowNoveltyReminder;
  }
  const IReadOnlyReactiveProperty<bool>& TutorialCompleted() const {
    return _around.Tutorial.AdBoostOpenedAtLeastOnce();
  }

 private:
  void Celebrate() {
    _around.Tutorial.AdBoostOpenedAtLeastOnce().Set(true);
    _shouldShowNoveltyReminder.Set(false);
    _around.Rewards.ShowOverlay().OnNext(
        {.RewardType = RewardOverlayType::AdBoostUnlocked,
         .HeaderText = _around.Texts.Get("AdBoostUnlocked"),
         .DescriptionText = _around.Texts.Get("AdBoostUnlockedDescription")});
  }

  IDisposer& _life;
  const Surroundings& _around;
  ReactiveProperty<bool> _shouldShowNoveltyReminder;
};

}  // namespace varnholt
