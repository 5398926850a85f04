#include "game/fleet/ships/ShipTutorialModel.h"

namespace varnholt {

void ShipTutorialModel::Initialize() {
  if (_ship.Id() != kTutorialShipId) return;
  _ship.Route.DisplayCashCollected().First().Subscribe(
      _life, [this] { _tutorial.FirstShipReturnedOnce().Set(true); });
  _ship.Route.InProgress().IfTrue().First().Subscribe(
      _life, [this] { _tutorial.FirstShipSentOnRouteOnce().Set(true); });
}

}  // namespace varnholt
