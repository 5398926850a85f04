#pragma once

namespace varnholt {

class Context;

void InstallGifts(Context& savegame);  // whatever the player is given

}  // namespace varnholt
