#pragma once
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"
#include "game/rewards/chests/PartsCardView.h"

namespace varnholt {

// One of the cards that a chest held.
class ChestRewardsOverviewItem final : public View {
 public:
  ChestRewardsOverviewItem(const ViewLoader& loader, Node& parent)
      : View(loader, "ChestRewardsOverviewItem", parent), _card(Part("Card")) {}

  void Show(const ShipPartRewardItemPayload& parts) {
    _card.Show(parts);
    _card.SetParts(static_cast<float>(parts.TotalPartsAmount()), parts.PartsNeeded);
    _card.SetReady(parts.CanBeBought());
  }
  void SetGoToShipyardButtonVisible(bool visible) { Part("GoToShipyardButton").SetVisible(visible); }
  const IReadOnlyButton& GoToShipyard() const { return Part<ReactiveButton>("GoToShipyardButton"); }

 private:
  PartsCardView _card;
};

}  // namespace varnholt
