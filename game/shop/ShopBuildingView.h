#pragma once
#include "engine/ui/ReactiveButton.h"
#include "game/island/IslandView.h"
#include "game/screen/texts/ZQVColors.h"

namespace varnholt {

// The shop on the island, with its shutters down until somebody has been inside.
class ShopBuildingView final : public ViewPart {
 public:
  explicit ShopBuildingView(const IslandView& island) : ViewPart(island.Root()) {}

  IButton& EnterShopButton() const { return Part<ReactiveButton>("ShopBuilding"); }
  const IReadOnlyButton& BuildButton() const { return Part<ReactiveButton>("OpenShopButton"); }
  void ShowBuildButton(bool show) { Part("OpenShopButton").SetVisible(show); }
  void SetBuilt(bool built) {
    Part("ShopBuilding/Built").SetVisible(built);
    Part("ShopBuilding/PreBuilt").SetVisible(!built);
  }
  void SetUnlocked(bool unlocked) {
    EnterShopButton().SetInteractable(unlocked);
    Part("ShopBuilding/PreBuilt").SetAlpha(unlocked ? 1 : ZQVColors::LockedBuildingAlpha);
  }
};

}  // namespace varnholt
