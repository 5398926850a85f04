/*
 * Registers the balance data in the root context as singles, six classes in all: ships, docks,
 * captains, saga battles, and the ship parts' gatcha and exchange.
 */
#include "game/balance/BalanceInstaller.h"

#include "base/container/Context.h"
#include "game/balance/SagaBattlesData.h"
#include "game/balance/ShipPartsGatchaData.h"
#include "game/captains/CaptainsData.h"
#include "game/docks/DocksData.h"
#include "game/fleet/ShipsData.h"
#include "game/shipyard/ShipPartExchangeData.h"

namespace varnholt {

void InstallBalance(Context& root) {
  root.Single<ShipsData>();
  root.Single<DocksData>();
  root.Single<CaptainsData>();
  root.Single<SagaBattlesData>();
  root.Single<ShipPartsGatchaData>();
  root.Single<ShipPartExchangeData>();
}

}  // namespace varnholt
