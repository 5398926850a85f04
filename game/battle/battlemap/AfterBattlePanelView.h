#pragma once
#include <memory>
#include <vector>

#include "game/battle/BattleResultDto.h"
#include "game/fleet/captains/CaptainFaceView.h"
#include "game/fleet/captains/CaptainTexts.h"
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
  void SetCaptains(const std::vector<std::int32_t>& captains);
  // Counts up to what a captain has learned.
  void AnimateCaptainExpText(std::size_t captain, double experience, const CaptainTexts& texts);

 private:
  const ViewLoader& _loader;
  std::vector<CaptainFaceView> _captains;
  std::vector<std::unique_ptr<SerialDisposable>> _counting;
};

}  // namespace varnholt
