#pragma once
#include "game/fleet/ShipModelPool.h"
#include "game/fleet/captains/CaptainTexts.h"
#include "game/fleet/tavern/CaptainPortraitModel.h"
#include "game/screen/messages/ConfirmationService.h"

namespace varnholt {

// Gives one ship a captain. Whoever wants that for a ship selects her here.
class CaptainAssignmentPanelModel {
 public:
  struct Surroundings {
    CaptainAssignmentsPersistence& Assignments;
    const CaptainsPool& Captains;
    const ShipModelPool& Ships;
    const ShipsData& ShipTable;
    const DocksPoolPersistence& OwnDocks;
    ConfirmationService& Confirmations;
    const CaptainTexts& Texts;
  };
  CaptainAssignmentPanelModel(IDisposer& life, const Surroundings& around);

  void SetShip(const std::string& shipId) { _selectedShip.SetForced(shipId); }  // opens the panel
  const IReadOnlyReactiveProperty<std::string>& SelectedShip() const { return _selectedShip; }
  // At her helm now
  const CaptainPortraitModel& AssignedCaptainPortraitModel() const { return _assigned; }

  // Who sails another ship leaves her, once the player has said yes.
  void AssignCaptain(std::int32_t captainId);
  void UnassignCurrentCaptain();
  void TakeTheHelm(std::int32_t captainId, const std::string& shipId);  // without a question

 private:
  std::string Question(const ShipModel& ship) const;

  const Surroundings& _around;
  ReactiveProperty<std::string> _selectedShip;
  CaptainPortraitModel _assigned;
};

}  // namespace varnholt
