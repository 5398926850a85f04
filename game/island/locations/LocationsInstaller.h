/*
 * Declares the call that registers the changing of places.
 */
#pragma once

namespace varnholt {

class Context;

void InstallLocations(Context& game);

}  // namespace varnholt
