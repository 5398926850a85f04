#pragma once
#include "base/container/IInitializable.h"
#include "game/fleet/captains/CaptainsUnlockModel.h"
#include "game/fleet/tavern/CaptainsBuildingView.h"
#include "game/fleet/tavern/CaptainsPanelView.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/panels/PanelRequests.h"
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// Leads from the island to the captains. Whoever goes in for the first time has the tavern built.
class CaptainsBuildingController final : public IInitializable {
 public:
  CaptainsBuildingController(IDisposer& life, CaptainsBuildingView& view, const CaptainsUnlockModel& captains,
                             OpenPanelService& panels, TextBannerService& banner,
                             const LocalizationKeys& texts)
      : _life(life), _view(view), _captains(captains), _panels(panels), _banner(banner), _texts(texts) {}

  void Initialize() override {
    const IButton& open = _view.OpenCaptainsBuildingButton();
    Merge(open.OnClickAsObservable(), _view.BuildButton().OnClickAsObservable()).Subscribe(_life, [this] {
      _panels.OpenPanel<CaptainsPanelView>();
    });
    open.OnClickNonInteractableAsObservable().Subscribe(
        _life, [this] { _banner.ShowBanner(_texts.Get("CaptainsBuildingUnlockCondition")); });
    _captains.IsUnlocked().Subscribe(_life, [this](bool unlocked) { _view.SetUnlocked(unlocked); });
    _captains.IsBuilt().Subscribe(_life, [this](bool built) { _view.SetBuilt(built); });
    CombineUsingAnd(_captains.IsUnlocked(), _captains.IsBuilt().Negate()).Subscribe(_life, [this](bool show) {
      _view.ShowBuildButton(show);
    });
  }

 private:
  IDisposer& _life;
  CaptainsBuildingView& _view;
  const CaptainsUnlockModel& _captains;
  OpenPanelService& _panels;
  TextBannerService& _banner;
  const LocalizationKeys& _texts;
};

}  // namespace varnholt
