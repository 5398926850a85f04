#pragma once
#include "base/container/IInitializable.h"
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/screen/panels/PanelManagementService.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "game/screen/tutorial/TutorialPersistence.h"

namespace varnholt {

// Reminds the player of a new place on the island, and celebrates the first visit: its building stands then.
class NoveltyTutorial : public IInitializable {
 public:
  struct Surroundings {
    const PanelManagementService& Panels;
    const IRewardOverlayTrigger& Celebration;
    const LocalizationKeys& Terms;
  };
  struct Place {
    std::type_index Panel;
    TutorialPersistence::Flag OpenedAtLeastOnce;
    IReadOnlyReactiveProperty<bool> IsUnlocked;
    RewardOverlayType Reward;
    const char *Header, *Description;  // terms
  };
  NoveltyTutorial(IDisposer& life, const Surroundings& around, Place place)
      : _life(life), _around(around), _place(std::move(place)) {}
  void Initialize() final {
    if (TutorialCompleted().Value()) return;
    _place.IsUnlocked.IfTrue().First().Subscribe(_life, [this] {
      _shouldShowNoveltyReminder.Set(true);
      _around.Panels.PanelOpened()
          .Where([this](const std::type_index& panel) { return panel == _place.Panel; })
          .First()
          .Subscribe(_life, [this] { Celebrate(); });
    });
  }

  const IReadOnlyReactiveProperty<bool>& ShouldShowNoveltyReminder() const {
    return _shouldShowNoveltyReminder;
  }
  const IReadOnlyReactiveProperty<bool>& TutorialCompleted() const { return _place.OpenedAtLeastOnce; }

 private:
  void Celebrate() {
    _place.OpenedAtLeastOnce.Set(true);
    _shouldShowNoveltyReminder.Set(false);
    _around.Celebration.ShowOverlay().OnNext({.RewardType = _place.Reward,
                                              .HeaderText = _around.Terms.Get(_place.Header),
                                              .DescriptionText = _around.Terms.Get(_place.Description)});
  }

  IDisposer& _life;
  const Surroundings& _around;
  const Place _place;
  ReactiveProperty<bool> _shouldShowNoveltyReminder;
};

}  // namespace varnholt
