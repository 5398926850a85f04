/*
 * Registers the model, view and controller of the ship that brings gold for a video, as singles.
 */
#include "game/videos/cashship/CashShipInstaller.h"

#include "base/container/Context.h"
#include "game/videos/cashship/InstantCashAdShipController.h"

namespace varnholt {

void InstallCashShip(Context& game) {
  game.Single<InstantCashAdShipModel>();
  game.Single<InstantCashAdShipView>();
  game.Single<InstantCashAdShipController>();
}

}  // namespace varnholt
