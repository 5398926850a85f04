#pragma once

namespace varnholt {

class Context;

void InstallNextSteps(Context& game);  // the rules alone
void InstallLogbook(Context& game);

}  // namespace varnholt
