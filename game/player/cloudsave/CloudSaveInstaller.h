#pragma once

namespace varnholt {

class Context;

// Brings the island to the cloud by itself.
void InstallCloudSave(Context& root);
// Brings the cloud's island here, when the player wants it.
void InstallCloudSaveStatus(Context& game);

}  // namespace varnholt
