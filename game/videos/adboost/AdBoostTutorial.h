/*
 * Sets up the general novelty tutorial for the boost and adds no behaviour of its own.
 */
#pragma once
#include "game/screen/tutorial/NoveltyTutorial.h"
#include "game/videos/adboost/AdBoostPanelView.h"
#include "game/videos/adboost/AdTimedBoostModel.h"

namespace varnholt {

class AdBoostTutorial final : public NoveltyTutorial {
 public:
  // Hands the base the panel's type, the flag for having opened it, the unlocking and the
  // overlay's terms.
  AdBoostTutorial(IDisposer& life, const Surroundings& around, const TutorialPersistence& tutorial,
                  const AdTimedBoostModel& adBoost)
      : NoveltyTutorial(
            life, around,
            {typeid(AdBoostPanelView), tutorial.AdBoostOpenedAtLeastOnce(), adBoost.IsUnlocked(),
             RewardOverlayType::AdBoostUnlocked, "AdBoostUnlocked", "AdBoostUnlockedDescription"}) {}
};

}  // namespace varnholt
