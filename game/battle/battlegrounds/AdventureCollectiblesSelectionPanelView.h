#pragma once
#include <string>
#include <vector>

#include "game/battle/battlegrounds/AdventureCollectibleView.h"
#include "game/battle/battlegrounds/AdventureCollectiblesOverviewView.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// Choose one of three.
class AdventureCollectiblesSelectionPanelView final : public PanelView {
 public:
  AdventureCollectiblesSelectionPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "AdventureCollectiblesSelectionPanelView"),
        Collectibles(Part("Collectibles")) {
    for (const char* item : {"Item1", "Item2", "Item3"}) CollectiblesItemView.emplace_back(Part(item));
  }
  AroundPanel Around() const override { return {kNoHud, kNoBottomHud}; }
  bool HoldsQueueBack() const override { return true; }

  static void Describe(const AdventureCollectibleView& item, std::int32_t grade, const std::string& text) {
    item.Root().Find("Description")->Get<Text>()->SetText(text);
    std::int32_t star = 0;
    for (const char* name : {"Star1", "Star2", "Star3"}) item.Root().Find(name)->SetVisible(++star <= grade);
  }

  std::vector<AdventureCollectibleView> CollectiblesItemView;
  AdventureCollectiblesOverviewView Collectibles;  // what the player has already
};

}  // namespace varnholt
