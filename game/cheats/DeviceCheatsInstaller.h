#pragma once

namespace varnholt {

class Context;

// What testers change beside the island: the phone, and the services that know the player.
void InstallDeviceCheats(Context& game);

}  // namespace varnholt
