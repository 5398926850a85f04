#pragma once
#include <string>

#include "engine/text/Text.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// One reward, larger than life: light behind it, confetti flies, and a tap leads on. Each is given a stage of
// its own, a layout with the parts that are named here.
class RewardOverlayPanelView final : public PanelView {
 public:
  RewardOverlayPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader);
  AroundPanel Around() const override { return {}; }
  bool HoldsQueueBack() const override { return true; }

  Node& SetStage(const std::string& layout);
  void SetTitle(const std::string& text) { Part<Text>("Title").SetText(text); }
  void SetDescription(const std::string& text);
  void SetTapToText(const std::string& text) { Part<Text>("TapToText").SetText(text); }
  void SetItemSprite(const std::string& sprite);
  Node& SetCustomTemplate(const std::string& layout);  // in place of a picture
  Node& ShowConsecutiveAdPlacement();                  // a row for gifts, below the words
  const IReadOnlyButton& ShowWayAboard();              // below a new captain, once one sees who it is
  const IReadOnlyButton& TapToClose() const { return Part<ReactiveButton>("TapToClose"); }

  void Celebrate(const std::string& sting);
  void UnlockAnimation();  // the reward lay behind a lock

 private:
  const ViewLoader& _loader;
};

}  // namespace varnholt
