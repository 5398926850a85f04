#pragma once

namespace varnholt {

class Context;

void InstallPrivacy(Context& root);

}  // namespace varnholt
