/*
 * Declares the one call that registers the harbour in a Context.
 */
#pragma once

namespace varnholt {

class Context;

void InstallHarbour(Context& game);

}  // namespace varnholt
