#pragma once

namespace varnholt {

class Context;

// The player's account, and the way to all servers.
void InstallAccounts(Context& root);

}  // namespace varnholt
