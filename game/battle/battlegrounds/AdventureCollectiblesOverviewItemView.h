#pragma once
#include "engine/views/View.h"
#include "game/battle/battlegrounds/AdventureCollectibleView.h"

namespace varnholt {

// A find on the list that lies over an adventure's battles.
class AdventureCollectiblesOverviewItemView final : public View {
 public:
  AdventureCollectiblesOverviewItemView(const ViewLoader& loader, Node& parent)
      : View(loader, "CollectibleOverviewItem", parent), Collectible(Root()) {}
  AdventureCollectibleView Collectible;
};

}  // namespace varnholt
