#pragma once
#include <deque>
#include <memory>
#include <vector>

#include "game/battle/BattleResultDto.h"
#include "game/fleet/captains/CaptainTexts.h"
#include "game/fleet/tavern/CaptainPortraitView.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// The end of a fight.
class AfterBattlePanelView final : public PanelView {
 public:
  AfterBattlePanelView(IDisposer& life, Stage& stage, const ViewLoader& loader);
  AroundPanel Around() const override { return {kNoHud, kNoBottomHud}; }
  bool HoldsQueueBack() const override { return true; }

  const IReadOnlyButton& OkButton() const { return Part<ReactiveButton>("OkButton"); }
  Node& Rewards() const { return Part("Rewards"); }
  void SetView(BattleResult result, const LocalizationKeys& texts);
  std::deque<CaptainPortraitView>& Captains() { return _captains; }
  void SetCaptains(std::size_t number);  // so many of their cards are seen
  // Counts up to what a captain has learned.
  void AnimateCaptainExpText(std::size_t captain, double experience, const CaptainTexts& texts);

 private:
  const ViewLoader& _loader;
  std::deque<CaptainPortraitView> _captains;
  std::vector<std::unique_ptr<SerialDisposable>> _counting;
};

}  // namespace varnholt
