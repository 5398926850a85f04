#pragma once
#include <map>
#include <string>

#include "engine/text/Text.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Tooltip.h"
#include "game/balance/SizeType.h"
#include "game/fleet/ships/ShipyardType.h"
#include "game/fleet/shipyard/ShipyardFilterItemView.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// The shipyard from inside: a tab for each size, and what can be built, or what waits for a dock.
class ShipyardPanelView final : public PanelView {
 public:
  ShipyardPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader);
  AroundPanel Around() const override { return {HudState(), BottomHudState{BottomHudContext::Shipyard}}; }

  void SetSizeInfo(const std::string& text) { Part<Text>("SizeInfo").SetText(text); }

  void SetInventoryUnlocked(bool unlocked);

  Node& Cards() const { return _list.Content(); }
  void ScrollToTop() {
    _scroll.Set({});
    _list.ScrollToTop();
  }
  void ScrollTo(const Node& card);
  // Nothing waits for a dock of this size; empty: something does.
  void SetNoBoats(const std::string& text);

  std::map<SizeType, ShipyardFilterItemView> SizeTabs;
  std::map<ShipyardType, ShipyardFilterItemView> TypeTabs;

 private:
  Tweens& _tweening;
  ScrollView& _list;
  Tooltip _tooltip;
  SerialDisposable _scroll;
};

}  // namespace varnholt
