#pragma once
#include "base/reactive/SerialDisposable.h"
#include "engine/scene/Stage.h"
#include "engine/tween/Tweens.h"
#include "game/daily/missions/MissionItemView.h"

namespace varnholt {

// Slides in over the game when a mission is done, shows it off, and leaves.
class MissionPopUpBannerView final : public MissionView {
 public:
  MissionPopUpBannerView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : MissionView(loader, stage.AddCanvas(life, "MissionBanner", SortingLayer::Overlay).Root(),
                    "MissionPopUpBannerView"),
        _start(Part("Banner").Position()) {
    SetVisible(false);
  }

  void SetTexts(const std::string& bundleName, const std::string& description);
  void ShowBanner(IDisposer& life, Tweens& tweens, std::function<void()> onComplete);
  void Leave(IDisposer& life, Tweens& tweens);  // before its time

 private:
  void End();

  const Vec2 _start;
  SerialDisposable _sliding;
  std::function<void()> _onComplete;
};

}  // namespace varnholt
