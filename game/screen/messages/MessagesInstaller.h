#pragma once

namespace varnholt {

class Context;

void InstallMessages(Context& savegame);
void InstallMessageViews(Context& game);

}  // namespace varnholt
