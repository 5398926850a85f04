#pragma once
#include "engine/ui/ScrollView.h"
#include "game/battle/battlemap/CloudsTransitionView.h"
#include "game/battle/battlemap/PreBattleContentView.h"
#include "game/battle/battlemap/PreBattleNextBattleView.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// The battles' map, as large as the screen.
class PreBattlePanelView final : public PanelView {
 public:
  PreBattlePanelView(IDisposer& life, Stage& stage, const ViewLoader& loader, IRandomRangeProvider& luck);
  AroundPanel Around() const override;

  const IReadOnlyButton& LeaveButton() const { return Part<ReactiveButton>("LeaveButton"); }
  const IReadOnlyButton& NextBattleButton() const { return Part<ReactiveButton>("NextBattleButton"); }
  void SetNextBattle(const std::string& text) { Part<Text>("NextBattleText").SetText(text); }
  void SetNextBattleButtonVisible(bool visible) { Part("NextBattleButton").SetVisible(visible); }

  IButton& NextAreaButton() const { return Part<ReactiveButton>("NextAreaButton"); }
  const IReadOnlyButton& PrevAreaButton() const { return Part<ReactiveButton>("PrevAreaButton"); }
  void SetAreaButtonsVisible(bool previous, bool next) {
    Part("PrevAreaButton").SetVisible(previous);
    Part("NextAreaButton").SetVisible(next);
  }

  // It leads to the other mode.
  IButton& BubbleButton() const { return Part<ReactiveButton>("ModeBubble"); }
  void SetBubbleLocked(bool locked) { Part("ModeBubble/Locked").SetVisible(locked); }
  void SetAdventureModeActive(bool active) {
    Part("ModeBubble/Saga").SetVisible(active);
    Part("ModeBubble/Adventure").SetVisible(!active);
  }

  void ScrollTo(std::int32_t index);  // the level's place on the map, from 0

  PreBattleContentView Content;
  PreBattleNextBattleView NextBattle;
  CloudsTransitionView Clouds;

 private:
  Tweens& _tweening;
  ScrollView& _map;
  SerialDisposable _scrolling;
};

}  // namespace varnholt
