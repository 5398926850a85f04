#include "game/fleet/tavern/CaptainAssignmentPanelModel.h"

#include "base/reactive/Merge.h"

namespace varnholt {

CaptainAssignmentPanelModel::CaptainAssignmentPanelModel(IDisposer& life, const Surroundings& around)
    : _around(around), _assigned(life, around.Captains) {
  MergeAsUnit(around.Assignments.CaptainAssignments().ObserveCountChanged(), _selectedShip)
      .Subscribe(life, [this] {
        _assigned.SelectCaptain(_around.Assignments.GetAssignedCaptain(_selectedShip.Value()));
      });
}

void CaptainAssignmentPanelModel::AssignCaptain(std::int32_t captainId) {
  const auto shipId = _around.Assignments.GetAssignedShip(captainId);
  if (shipId == _selectedShip.Value()) return;
  const ShipModel* ship = shipId ? _around.Ships.GetShipModel(*shipId) : nullptr;
  if (!ship) return TakeTheHelm(captainId, _selectedShip.Value());
  _around.Confirmations.ShowConfirmationPanel(
      Question(*ship), _around.Texts.Get("Assign"),
      [this, captainId] { TakeTheHelm(captainId, _selectedShip.Value()); });
}

void CaptainAssignmentPanelModel::UnassignCurrentCaptain() {
  const auto captain = _around.Assignments.GetAssignedCaptain(_selectedShip.Value());
  if (captain) _around.Assignments.RemoveAssignment(*captain);
}

void CaptainAssignmentPanelModel::TakeTheHelm(std::int32_t captainId, const std::string& shipId) {
  if (_around.Assignments.GetAssignedShip(captainId)) _around.Assignments.RemoveAssignment(captainId);
  if (_around.Assignments.GetAssignedCaptain(shipId)) _around.Assignments.RemoveAssignment(shipId);
  _around.Assignments.AddAssignment(captainId, shipId);
}

std::string CaptainAssignmentPanelModel::Question(const ShipModel& ship) const {
  const std::string name = _around.Texts.Get(_around.ShipTable.GetName(ship.ShipType()));
  const std::int32_t level = ship.Level.Level().Value();
  return ship.Location().Value() == ShipLocation::Inventory
             ? _around.Texts.AssignConfirmationTextInventory(name, level)
             : _around.Texts.AssignConfirmationTextDock(name, level,
                                                        _around.OwnDocks.GetDockIndex(ship.Id()) + 1);
}

}  // namespace varnholt
