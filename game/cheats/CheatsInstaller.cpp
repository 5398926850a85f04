#include "game/cheats/CheatsInstaller.h"

#include "base/container/Context.h"
#include "game/cheats/AdCheatsContainer.h"
#include "game/cheats/AdventureCollectibleCheatsContainer.h"
#include "game/cheats/BoostCheatsContainer.h"
#include "game/cheats/CaptainsCheatContainer.h"
#include "game/cheats/CheatSavegamesController.h"
#include "game/cheats/ConsoleController.h"
#include "game/cheats/CurrenciesCheatsContainer.h"
#include "game/cheats/CurrenciesIncrementalCheatsContainer.h"
#include "game/cheats/DailyRewardsCheatsContainer.h"
#include "game/cheats/DeviceCheatsInstaller.h"
#include "game/cheats/IdleCashCheatsContainer.h"
#include "game/cheats/NetworkCheatContainer.h"
#include "game/cheats/PanelsCheatsContainer.h"
#include "game/cheats/QuickCheatsContainer.h"
#include "game/cheats/SavegamesCheatContainer.h"
#include "game/cheats/ShipBattleCheatsContainer.h"
#include "game/cheats/ShipBlueprintCheatsContainer.h"
#include "game/cheats/ShipPartsCheatContainer.h"
#include "game/cheats/StoreCheatsContainer.h"
#include "game/cheats/TimeCheatsContainer.h"
#include "game/shell/BuildKind.h"

namespace varnholt {

void InstallConsole(Context& root) {
  if (!root.Get<BuildKind>().IsDebug) return;
  root.Single<CheatSavegamesConfig>();
  root.Single<CheatConsole>();
  root.Single<ConsoleView>();
  root.Single<ConsoleController>();
}

void InstallCheats(Context& game) {
  if (!game.Get<BuildKind>().IsDebug) return;
  game.Single<CheatSavegamesView>();
  game.Single<CheatSavegamesController>();
  game.Single<SavegamesCheatContainer>().AtOnce();
  game.Single<TimeCheatsContainer>().AtOnce();
  game.Single<NetworkCheatContainer>().AtOnce();
  game.Single<IdleCashCheatsContainer>().AtOnce();
  game.Single<CurrenciesCheatsContainer>().AtOnce();
  game.Single<CurrenciesIncrementalCheatsContainer>().AtOnce();
  game.Single<BoostCheatsContainer>().AtOnce();
  game.Single<ShipPartsCheatContainer>().AtOnce();
  game.Single<ShipBlueprintCheatsContainer>().AtOnce();
  game.Single<CaptainsCheatContainer>().AtOnce();
  game.Single<ShipBattleCheatsContainer>().AtOnce();
  game.Single<AdCheatsContainer>().AtOnce();
  game.Single<StoreCheatsContainer>().AtOnce();
  game.Single<AdventureCollectibleCheatsContainer>().AtOnce();
  game.Single<DailyRewardsCheatsContainer>().AtOnce();
  game.Single<QuickCheatsContainer>().AtOnce();
  game.Single<PanelsCheatsContainer>().AtOnce();
  InstallDeviceCheats(game);
}

}  // namespace varnholt
