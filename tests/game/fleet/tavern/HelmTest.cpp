#include "game/fleet/tavern/CaptainAssignmentPanelModel.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

// Who takes the helm of which ship
class HelmTest : public FleetGame {
 protected:
  HelmTest() {
    Get<DocksPoolPersistence>().AddDock();
    Get<ShipsPoolPersistence>().AddShip(1, ShipDeliveryLocation::Dock);
    for (const std::int32_t captain : {1, 2}) Get<CaptainsPool>().GetCaptain(captain).AddCards(1);
    Get<ConfirmationService>().OnNextConfirmationPanel().Subscribe(
        _game->Lifetime(), [this](const ConfirmationDto& question) { _asked = question; });
  }
  std::optional<std::int32_t> CaptainOf(const std::string& ship) {
    return Get<CaptainAssignmentsPersistence>().GetAssignedCaptain(ship);
  }
  const std::string& Second() { return Pool().ShipModels()[1]->Id(); }

  const CaptainTexts _texts{Get<Texts>()};
  const CaptainAssignmentPanelModel::Surroundings _around{Get<CaptainAssignmentsPersistence>(),
                                                          Get<CaptainsPool>(),
                                                          Get<ShipModelPool>(),
                                                          Get<ShipsData>(),
                                                          Get<DocksPoolPersistence>(),
                                                          Get<ConfirmationService>(),
                                                          _texts};
  CaptainAssignmentPanelModel _panel{_game->Lifetime(), _around};
  std::optional<ConfirmationDto> _asked;
};

TEST_F(HelmTest, ACaptainTakesAnothersPlace) {
  const auto& shown = _panel.AssignedCaptainPortraitModel().SelectedCaptainModel();
  _panel.SetShip(First().Id());
  EXPECT_EQ(shown.Value(), nullptr);
  for (const std::int32_t captain : {1, 2, 2}) {  // the last one is a second tap
    _panel.AssignCaptain(captain);
    EXPECT_EQ(CaptainOf(First().Id()), captain);
    EXPECT_EQ(shown.Value()->Id(), captain);
  }
  EXPECT_FALSE(_asked) << "both were free";
  _panel.SetShip(Second());
  EXPECT_EQ(shown.Value(), nullptr);
  _panel.SetShip(First().Id());
  _panel.UnassignCurrentCaptain();
  EXPECT_EQ(CaptainOf(First().Id()), std::nullopt);
  EXPECT_EQ(shown.Value(), nullptr);
}

TEST_F(HelmTest, NobodyLeavesAShipUnasked) {
  _panel.SetShip(First().Id());
  _panel.AssignCaptain(1);
  _panel.SetShip(Second());
  _panel.AssignCaptain(1);
  EXPECT_EQ(_asked->DescriptionText, "This captain sails the Skiff (level 1) at dock 1. Change ships?");
  EXPECT_EQ(CaptainOf(First().Id()), 1);
  First().ToInventory();
  _panel.AssignCaptain(1);
  EXPECT_EQ(_asked->DescriptionText,
            "This captain belongs to the Skiff (level 1) in your shipyard. Change ships?");
  for (int taps = 0; taps < 2; ++taps) _asked->ConfirmationAction();
  EXPECT_EQ(CaptainOf(First().Id()), std::nullopt);
  EXPECT_EQ(CaptainOf(Second()), 1);
}

TEST_F(HelmTest, WhoseShipIsGoneIsFree) {
  _panel.SetShip(First().Id());
  _panel.AssignCaptain(1);
  const ShipModelPool::Ship sold = Pool().ShipModels()[0];
  sold->Sell();
  _panel.SetShip(First().Id());
  _panel.AssignCaptain(1);
  EXPECT_FALSE(_asked);
  EXPECT_EQ(CaptainOf(First().Id()), 1);

  // Damage in a savegame must not hold her for ever.
  Get<CaptainAssignmentsPersistence>().AddAssignment(2, "a ship that nobody knows");
  _panel.AssignCaptain(2);
  EXPECT_FALSE(_asked);
  EXPECT_EQ(CaptainOf(First().Id()), 2);
}

}  // namespace
}  // namespace varnholt
