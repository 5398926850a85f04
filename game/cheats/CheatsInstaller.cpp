#include "game/cheats/CheatsInstaller.h"

#include "base/container/Context.h"
#include "game/cheats/CheatConsole.h"
#include "game/cheats/CurrenciesCheatsContainer.h"
#include "game/cheats/CurrenciesIncrementalCheatsContainer.h"
#include "game/shell/BuildKind.h"

namespace varnholt {
namespace {

template <class T>
void BindCheats(Context& game) {
  game.Single<T>().AtOnce();
}

}  // namespace

void InstallConsole(Context& root) {
  if (!root.Get<BuildKind>().IsDebug) return;
  root.Single<CheatConsole>();
}

void InstallCheats(Context& game) {
  if (!game.Get<BuildKind>().IsDebug) return;
  BindCheats<CurrenciesCheatsContainer>(game);
  BindCheats<CurrenciesIncrementalCheatsContainer>(game);
}

}  // namespace varnholt
