/*
 * Wraps the calendar's layout: it collects the day pages once, on construction, and offers them by
 * day number beside the shared button. It knows nothing of the rules.
 */
#pragma once
#include <vector>

#include "engine/text/Text.h"
#include "game/daily/calendar/DailyRewardItemView.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// A week of gifts, and one button for today's.
class DailyRewardsPanelView final : public PanelView {
 public:
  DailyRewardsPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "DailyRewardsPanelView") {
    // Counts up until a name is missing, so the pages must be numbered from Day1 without a gap:
    // without Day5, Day6 isn't found either.
    for (int day = 1; Node* item = Root().Find("Day" + std::to_string(day)); ++day)
      _items.emplace_back(*item, loader);
  }
  AroundPanel Around() const override {
    return {HudState{.IdleCash = HudStateItem::HudUnderlay,
                     .Cash = HudStateItem::HudUnderlay,
                     .SuperCash = HudStateItem::HudUnderlay},
            BottomHudState()};
  }

  const IReadOnlyButton& CollectButton() const { return Part<ReactiveButton>("CollectButton"); }
  void SetCollectButton(bool interactable, const std::string& text) {
    Part<ReactiveButton>("CollectButton").SetInteractable(interactable);
    Part<Text>("CollectButton/Text").SetText(text);
  }
  DailyRewardItemView& GetRewardItemView(std::int32_t day) {  // from 1
    // Day 1 is at index 0. Day 0, or one beyond the last page, makes at() throw.
    return _items.at(static_cast<std::size_t>(day - 1));
  }

 private:
  std::vector<DailyRewardItemView> _items;
};

}  // namespace varnholt
