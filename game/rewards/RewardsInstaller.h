#pragma once

namespace varnholt {

class Context;

void InstallRewards(Context& game);

}  // namespace varnholt
