#pragma once

namespace varnholt {

class Context;

void InstallAnalytics(Context& root);

}  // namespace varnholt
