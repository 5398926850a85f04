/*
 * Passes a ship's looks on to a ShipPicture on a child node of its own, so that mirroring her
 * leaves the given node's scale alone.
 */
#pragma once
#include "game/ships/ShipPicture.h"

namespace varnholt {

// A ship in the world.
class ShipVisualView {
 public:
  explicit ShipVisualView(Node& node) : _ship(node.AddChild("Ship")) {}

  void SetShipSpriteVisual(const ShipSprites& ship) { _ship.Show(ship, FacingDirection::DownLeft); }
  void AdjustShipFacingDirection(FacingDirection facing) { _ship.Turn(facing); }
  void RewardFxVisible(bool visible) { _ship.SetRewardsVisible(visible); }

 private:
  ShipPicture _ship;
};

}  // namespace varnholt
