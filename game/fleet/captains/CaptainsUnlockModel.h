#pragma once
#include "game/fleet/captains/CaptainsPool.h"
#include "game/screen/tutorial/TutorialPersistence.h"

namespace varnholt {

// The captains' tavern opens with the first card of any captain, and stands once somebody has been inside.
class CaptainsUnlockModel {
 public:
  CaptainsUnlockModel(IDisposer& life, const CaptainsPool& captains, const TutorialPersistence& tutorial)
      : _isUnlocked(ToProperty(AnybodyKnown(captains), life)), _tutorial(tutorial) {}

  const IReadOnlyReactiveProperty<bool>& IsUnlocked() const { return _isUnlocked; }
  const IReadOnlyReactiveProperty<bool>& IsBuilt() const {
    return _tutorial.CaptainsBuildingOpenedAtLeastOnce();
  }

 private:
  static Observable<bool> AnybodyKnown(const CaptainsPool& captains) {
    std::vector<Observable<bool>> known;
    for (const auto& [id, captain] : captains.CaptainModels())
      known.push_back(
          CombineLatest(captain->Stars(), captain->OwnedCards(),
                        [](std::int32_t stars, std::int32_t cards) { return stars > 0 || cards > 0; }));
    return CombineLatest(std::move(known)).Select([](const std::vector<bool>& all) {
      return std::ranges::count(all, true) > 0;
    });
  }

  IReadOnlyReactiveProperty<bool> _isUnlocked;
  const TutorialPersistence& _tutorial;
};

}  // namespace varnholt
