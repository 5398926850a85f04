/*
 * Declares the call that adds the energy offer to a Context.
 */
#pragma once

namespace varnholt {

class Context;

void InstallEnergyAd(Context& game);

}  // namespace varnholt
