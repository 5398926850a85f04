#pragma once

namespace varnholt {

class Context;
struct Hardware;

// Stand-ins for what a phone's stores, ad networks and services do. Who takes the game to a phone replaces
// this floor and nothing else.
void InstallPlatform(Context& root, Hardware& hardware);

}  // namespace varnholt
