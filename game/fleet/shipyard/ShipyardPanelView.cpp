/*
 * Finds the parts of the shipyard panel by name, keys its tabs by size and type, and moves its
 * list of cards.
 */
#include "game/fleet/shipyard/ShipyardPanelView.h"

#include "engine/tween/Tweens.h"

namespace varnholt {

ShipyardPanelView::ShipyardPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
    : PanelView(life, stage, loader, "ShipyardPanelView"),
      _tweening(loader.Tools().tweening),
      _list(Part<ScrollView>("ShipScrollRect")),
      _tooltip(Part("Tooltip"), Part<ReactiveButton>("TooltipButton"), loader.Tools(), 0.3f) {
  for (const auto& [size, name] :
       {std::pair{SizeType::S, "S"}, {SizeType::M, "M"}, {SizeType::L, "L"}, {SizeType::XL, "XL"}})
    SizeTabs.emplace(size, Part(std::string("ShipyardFilterView/") + name));
  TypeTabs.emplace(ShipyardType::Construction, Part("ShipyardTypeView/Construction"));
  TypeTabs.emplace(ShipyardType::Inventory, Part("ShipyardTypeView/Inventory"));
}

void ShipyardPanelView::SetInventoryUnlocked(bool unlocked) {
  constexpr float kWidth = 1036, kHigh = 1424, kLow = 1320;
  // Without the type tabs the panel is 1320 high instead of 1424, 104 less, so that their row
  // leaves no gap.
  Part("ShipyardTypeView").SetVisible(unlocked);
  Part("PanelRoot").SetSize({kWidth, unlocked ? kHigh : kLow});
}

void ShipyardPanelView::ScrollTo(const Node& card) {
  // Stops the list's own movement first, or it would pull against the tween.
  _list.Stop();
  // The serial disposable drops the scroll before this one, so two never run at once; ScrollToTop
  // empties it for the same reason.
  _scroll.Set(_tweening.Play(Root().Life()))->Append(0.5f, MoveTo(_list.Content(), _list.PlaceFor(card)));
}

void ShipyardPanelView::SetNoBoats(const std::string& text) {
  Part("NoBoats").SetVisible(!text.empty());
  Part<Text>("NoBoatsText").SetText(text);
}

}  // namespace varnholt
