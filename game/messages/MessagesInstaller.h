#pragma once

namespace varnholt {

class Context;

void InstallMessages(Context& root);
void InstallMessageViews(Context& game);

}  // namespace varnholt
