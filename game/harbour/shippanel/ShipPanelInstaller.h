/*
 * Declares the one call that registers the ship panel.
 */
#pragma once

namespace varnholt {

class Context;

void InstallShipPanel(Context& game);

}  // namespace varnholt
