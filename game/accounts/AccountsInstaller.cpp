#include "game/accounts/AccountsInstaller.h"

#include "base/container/Context.h"
#include "engine/web/WebClient.h"
#include "game/accounts/ServerCallLogger.h"
#include "packages/promises/Worker.h"
#include "packages/remoteaccess/ServerCallQueue.h"

namespace varnholt {

void InstallAccounts(Context& root) {
  root.Single<Worker>();
  root.Single<WebClient>();
  root.Single<ServerCallLogger>();
  root.Single<ServerCallQueue>().AtOnce();
}

}  // namespace varnholt
