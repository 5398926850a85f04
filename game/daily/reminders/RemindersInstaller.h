#pragma once

namespace varnholt {

class Context;
void InstallReminders(Context& game);

}  // namespace varnholt
