/*
 * Declares the controller of the captains' panel, which takes the place of the topmost panel when
 * it opens and scrolls back to the top whenever it is shown. For each captain it keeps an entry of
 * view, portrait model and portrait controller, filled in by InitializeView and reused by
 * SortCaptains.
 */
#pragma once
#include "game/fleet/tavern/CaptainPortraitController.h"
#include "game/fleet/tavern/CaptainView.h"
#include "game/fleet/tavern/CaptainsPanelView.h"
#include "game/screen/panels/PanelController.h"

namespace varnholt {

// Shows all captains: the hired ones, then those who are still to be won.
class CaptainsPanelController final : public PanelController<CaptainsPanelView> {
 public:
  struct Surroundings {
    const CaptainsPool& Captains;
    const CaptainPortraitController::Factory& Portraits;
    const ViewLoader& Loader;
  };
  CaptainsPanelController(IDisposer& life, const Lazy<CaptainsPanelView>& view,
                          const PanelFramework& framework, const Surroundings& around)
      : PanelController(life, view, framework, PanelOpenStrategy::ReplaceTopMostPanel),
        _openPanels(framework.OpenPanels),
        _around(around) {}

 private:
  // The card is made from the other two members. Being declared last, it is released first, before
  // what it was given goes away.
  struct Entry {
    CaptainView view;
    CaptainPortraitModel portrait;
    std::shared_ptr<CaptainPortraitController> card;
  };
  void InitializeView() override;
  void Show(IDisposer& /*open*/) override { View().ScrollToTop(); }
  void SortCaptains();

  OpenPanelService& _openPanels;
  const Surroundings& _around;
  std::map<std::int32_t, std::unique_ptr<Entry>> _entries;  // by the captains' numbers
};

}  // namespace varnholt
