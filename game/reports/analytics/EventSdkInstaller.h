#pragma once

namespace varnholt {

class Context;
struct Hardware;

// Sends what the game reports to its server, with what is known of the game and the device.
void InstallEventSdk(Context& root, Hardware& hardware);

}  // namespace varnholt
