#pragma once
#include <string>

#include "engine/text/Text.h"
#include "game/panels/PanelView.h"

namespace varnholt {

// One reward, larger than life: rays turn behind it, confetti flies, and a tap leads on.
class RewardOverlayPanelView final : public PanelView {
 public:
  RewardOverlayPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader);
  AroundPanel Around() const override { return {}; }
  bool HoldsQueueBack() const override { return true; }

  void SetTitle(const std::string& text) { Part<Text>("Title").SetText(text); }
  void SetDescription(const std::string& text) { Part<Text>("Description").SetText(text); }
  void SetTapToText(const std::string& text) { Part<Text>("TapToText").SetText(text); }
  void SetItemSprite(const std::string& sprite);             // none without a name
  Node& SetCustomTemplate(const std::string& layout) const;  // in place of a picture
  const IReadOnlyButton& TapToClose() const { return Part<ReactiveButton>("TapToClose"); }

  void Reset();
  void Celebrate();
  void UnlockAnimation();  // the reward lay behind a lock

 private:
  const ViewLoader& _loader;
  SerialDisposable _entrance, _unlocking;
};

}  // namespace varnholt
