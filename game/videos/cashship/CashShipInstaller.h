/*
 * Declares the call that adds the cash ship to a Context.
 */
#pragma once

namespace varnholt {

class Context;

void InstallCashShip(Context& game);

}  // namespace varnholt
