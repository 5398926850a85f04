/*
 * Sets up the general novelty tutorial for the captains' panel by handing it the panel's type, the
 * flag for the first opening, the unlock state, the overlay type and two text keys; it adds no
 * behaviour of its own.
 */
#pragma once
#include "game/fleet/captains/CaptainsUnlockModel.h"
#include "game/fleet/tavern/CaptainsPanelView.h"
#include "game/screen/tutorial/NoveltyTutorial.h"

namespace varnholt {

class CaptainsTutorial final : public NoveltyTutorial {
 public:
  CaptainsTutorial(IDisposer& life, const Surroundings& around, const TutorialPersistence& tutorial,
                   const CaptainsUnlockModel& captainsUnlock)
      : NoveltyTutorial(life, around,
                        {typeid(CaptainsPanelView), tutorial.CaptainsBuildingOpenedAtLeastOnce(),
                         captainsUnlock.IsUnlocked(), RewardOverlayType::CaptainsBuildingUnlocked,
                         "CaptainsUnlockedRewardHeader", "CaptainsUnlockedRewardDescription"}) {}
};

}  // namespace varnholt
