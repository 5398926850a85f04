#pragma once

namespace varnholt {

class Context;

void InstallMessages(Context& root);

}  // namespace varnholt
