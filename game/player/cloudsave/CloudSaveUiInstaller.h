#pragma once

namespace varnholt {

class Context;

// The panel that lets the player decide about the cloud.
void InstallCloudSaveUi(Context& game);

}  // namespace varnholt
