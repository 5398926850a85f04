#pragma once

namespace varnholt {

class Context;

void InstallPrivacy(Context& root);
void InstallPrivacyViews(Context& game);

}  // namespace varnholt
