#pragma once

namespace varnholt {

class Context;

// For whoever has values that grow with a level and with bonuses. No feature has yet.
void InstallStats(Context& context);

}  // namespace varnholt
