#include "game/shell/savegame/SavegameInstaller.h"

#include "base/container/Context.h"
#include "game/shell/ApplicationTimePersistence.h"
#include "game/shell/MetaDataModel.h"
#include "game/shell/SavegameStorageModel.h"
#include "game/shell/savegame/FileSavers.h"
#include "game/shell/savegame/SavegameNewsController.h"

namespace varnholt {
namespace {

template <auto TSection>
void Section(Context& context) {
  context.From([](GameSavegame & savegame) -> auto& { return savegame.Data.*TSection; });
}

}  // namespace

void InstallSections(Context& context) {
  Section<&SavegameData::CashSavegame>(context);
  Section<&SavegameData::SuperCashSavegame>(context);
  Section<&SavegameData::CaptainCashSavegame>(context);
  Section<&SavegameData::EnergySavegame>(context);
  Section<&SavegameData::BoostPoolSavegame>(context);
  Section<&SavegameData::AdBoostSavegame>(context);
  Section<&SavegameData::BoostCardsPoolSavegame>(context);
  Section<&SavegameData::ConsecutiveAdSavegame>(context);
  Section<&SavegameData::ApplicationTimeSavegame>(context);
  Section<&SavegameData::StatisticsSavegame>(context);
  Section<&SavegameData::IdleSavegame>(context);
  Section<&SavegameData::ShipsPoolSavegame>(context);
  Section<&SavegameData::DocksPoolSavegame>(context);
  Section<&SavegameData::ShipPartsPoolSavegame>(context);
  Section<&SavegameData::ShipBlueprintSavegame>(context);
  Section<&SavegameData::ShipBattlesSavegame>(context);
  Section<&SavegameData::AdventureBattleSavegame>(context);
  Section<&SavegameData::CaptainsPoolSavegame>(context);
  Section<&SavegameData::CaptainAssignmentsSavegame>(context);
  Section<&SavegameData::DailyRewardsSavegame>(context);
  Section<&SavegameData::MissionFeatureSavegame>(context);
  Section<&SavegameData::TutorialSavegame>(context);
  Section<&SavegameData::IslandSavegame>(context);
  Section<&SavegameData::RateUsSavegame>(context);
  Section<&SavegameData::WhatsNewSavegame>(context);
  Section<&SavegameData::PersonalizedAdsSavegame>(context);
  Section<&SavegameData::IapSavegame>(context);
}

void InstallSavegame(Context& context) {
  context.From([](SavegameStore& store, WallClock& clock) {
    auto island = std::make_unique<GameSavegame>(store.LoadLocal());
    const ApplicationTimeSavegame& left = island->Data.ApplicationTimeSavegame;
    clock.GoOnFrom(left.LastSavedTimeStamp.Time(), left.DeviceSaid());
    return island;
  });
  InstallSections(context);

  context.Single<LocalSaver>();
  context.Single<BackupSaver>();
  context.Single<ApplicationTimePersistence>();
  context.Single<MetaDataModel>();
  context.Single<SavegameScheduler>();
  context.Single<SavegameStorageModel>();
}

void InstallSavegameViews(Context& game) { game.Single<SavegameNewsController>(); }

}  // namespace varnholt
