#include "game/cheats/CheatsInstaller.h"

#include "base/container/Context.h"
#include "game/cheats/AdCheatsContainer.h"
#include "game/cheats/AdventureCollectibleCheatsContainer.h"
#include "game/cheats/BoostCheatsContainer.h"
#include "game/cheats/CaptainsCheatContainer.h"
#include "game/cheats/CheatSavegamesController.h"
#include "game/cheats/CloudSaveCheatContainer.h"
#include "game/cheats/ConsoleController.h"
#include "game/cheats/CrashReportCheatContainer.h"
#include "game/cheats/CurrenciesCheatsContainer.h"
#include "game/cheats/CurrenciesIncrementalCheatsContainer.h"
#include "game/cheats/DailyRewardsCheatsContainer.h"
#include "game/cheats/DataPrivacyCheatsContainer.h"
#include "game/cheats/FpsCheatContainer.h"
#include "game/cheats/IdleCashCheatsContainer.h"
#include "game/cheats/LocalizationCheatsContainer.h"
#include "game/cheats/NetworkCheatContainer.h"
#include "game/cheats/PanelsCheatsContainer.h"
#include "game/cheats/PartnersCheatsContainer.h"
#include "game/cheats/PushNotificationCheatContainer.h"
#include "game/cheats/QuickCheatsContainer.h"
#include "game/cheats/SafeAreaCheatContainer.h"
#include "game/cheats/SavegamesCheatContainer.h"
#include "game/cheats/ShipBattleCheatsContainer.h"
#include "game/cheats/ShipBlueprintCheatsContainer.h"
#include "game/cheats/ShipPartsCheatContainer.h"
#include "game/cheats/StoreCheatsContainer.h"
#include "game/cheats/TimeCheatsContainer.h"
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
  root.Single<CheatSavegamesConfig>();
  root.Single<CheatConsole>();
  root.Single<ConsoleView>();
  root.Single<ConsoleController>();
}

void InstallCheats(Context& game) {
  if (!game.Get<BuildKind>().IsDebug) return;
  game.Single<CheatSavegamesView>();
  game.Single<CheatSavegamesController>();
  BindCheats<SavegamesCheatContainer>(game);
  BindCheats<TimeCheatsContainer>(game);
  BindCheats<NetworkCheatContainer>(game);
  BindCheats<IdleCashCheatsContainer>(game);
  BindCheats<CurrenciesCheatsContainer>(game);
  BindCheats<CurrenciesIncrementalCheatsContainer>(game);
  BindCheats<BoostCheatsContainer>(game);
  BindCheats<ShipPartsCheatContainer>(game);
  BindCheats<ShipBlueprintCheatsContainer>(game);
  BindCheats<CaptainsCheatContainer>(game);
  BindCheats<ShipBattleCheatsContainer>(game);
  BindCheats<AdCheatsContainer>(game);
  BindCheats<StoreCheatsContainer>(game);
  BindCheats<AdventureCollectibleCheatsContainer>(game);
  BindCheats<DailyRewardsCheatsContainer>(game);
  BindCheats<QuickCheatsContainer>(game);
  BindCheats<PanelsCheatsContainer>(game);
  BindCheats<DataPrivacyCheatsContainer>(game);
  BindCheats<PartnersCheatsContainer>(game);
  BindCheats<PushNotificationCheatContainer>(game);
  BindCheats<CrashReportCheatContainer>(game);
  BindCheats<CloudSaveCheatContainer>(game);
  BindCheats<LocalizationCheatsContainer>(game);
  BindCheats<SafeAreaCheatContainer>(game);
  BindCheats<FpsCheatContainer>(game);
}

}  // namespace varnholt
