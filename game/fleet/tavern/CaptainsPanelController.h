#pragma once
#include "game/fleet/tavern/CaptainPortraitController.h"
#include "game/fleet/tavern/CaptainView.h"
#include "game/fleet/tavern/CaptainsPanelView.h"
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/screen/panels/PanelController.h"
#include "game/screen/tutorial/TutorialPersistence.h"

namespace varnholt {

// Shows all captains: the hired ones, then those who are still to be won. The first visit is celebrated.
class CaptainsPanelController final : public PanelController<CaptainsPanelView> {
 public:
  struct Surroundings {
    const CaptainsPool& Captains;
    const CaptainPortraitController::Factory& Portraits;
    const TutorialPersistence& Tutorial;
    const IRewardOverlayTrigger& Rewards;
    const CaptainTexts& Texts;
    const ViewLoader& Loader;
  };
  CaptainsPanelController(IDisposer& life, const Lazy<CaptainsPanelView>& view,
                          const PanelFramework& framework, const Surroundings& around)
      : PanelController(life, view, framework, PanelOpenStrategy::ReplaceTopMostPanel),
        _openPanels(framework.OpenPanels),
        _around(around) {}
  void Initialize() override {
    if (_around.Tutorial.CaptainsBuildingOpenedAtLeastOnce().Value()) return;
    ForPanel<CaptainsPanelView>(_panels.PanelOpened()).First().Subscribe(_life, [this] { Celebrate(); });
  }

 private:
  struct Entry {
    CaptainView view;
    CaptainPortraitModel portrait;
    std::shared_ptr<CaptainPortraitController> card;
  };
  void InitializeView() override;
  void Show(IDisposer& /*open*/) override { View().ScrollToTop(); }
  void Celebrate();
  void SortCaptains();

  OpenPanelService& _openPanels;
  const Surroundings& _around;
  std::map<std::int32_t, std::unique_ptr<Entry>> _entries;  // by the captains' numbers
};

}  // namespace varnholt
