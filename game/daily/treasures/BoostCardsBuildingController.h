#pragma once
#include "base/container/IInitializable.h"
#include "base/reactive/CombineLatest.h"
#include "game/daily/treasures/BoostCardsBuildingView.h"
#include "game/daily/treasures/BoostCardsPanelController.h"
#include "game/daily/treasures/BoostCardsUnlockModel.h"

namespace varnholt {

// Has the treasure chamber built, and opens it.
class BoostCardsBuildingController final : public IInitializable {
 public:
  struct Surroundings {
    BoostCardsUnlockModel& TreasuryUnlock;
    const BoostCardsConfig& Config;
    const BoostTexts& Texts;
    const IRewardOverlayTrigger& Celebration;
    OpenPanelService& OpenPanels;
    TextBannerService& Banners;
  };
  BoostCardsBuildingController(IDisposer& life, BoostCardsBuildingView& view, const Surroundings& around)
      : _life(life), _view(view), _around(around) {}
  void Initialize() override;

 private:
  void Enter();

  IDisposer& _life;
  BoostCardsBuildingView& _view;
  const Surroundings& _around;
};

}  // namespace varnholt
