#pragma once
#include <optional>

#include "game/adboost/PersonalizedAdsSavegame.h"
#include "game/adventure/AdventureBattleSavegame.h"
#include "game/boosts/AdBoostSavegame.h"
#include "game/boosts/BoostCardsPoolSavegame.h"
#include "game/boosts/BoostPoolSavegame.h"
#include "game/calendar/DailyRewardsSavegame.h"
#include "game/captains/CaptainAssignmentsSavegame.h"
#include "game/captains/CaptainsPoolSavegame.h"
#include "game/consecutiveads/ConsecutiveAdSavegame.h"
#include "game/docks/DocksPoolSavegame.h"
#include "game/economy/CaptainCashSavegame.h"
#include "game/economy/CashSavegame.h"
#include "game/economy/EnergySavegame.h"
#include "game/economy/ShipPartsPoolSavegame.h"
#include "game/economy/StatisticsSavegame.h"
#include "game/economy/SuperCashSavegame.h"
#include "game/fleet/ShipsPoolSavegame.h"
#include "game/idle/IdleSavegame.h"
#include "game/island/IslandSavegame.h"
#include "game/missions/MissionFeatureSavegame.h"
#include "game/news/WhatsNewSavegame.h"
#include "game/opinion/RateUsSavegame.h"
#include "game/purchases/IapSavegame.h"
#include "game/saga/ShipBattlesSavegame.h"
#include "game/shell/ApplicationTimeSavegame.h"
#include "game/shell/SessionSavegame.h"
#include "game/shipyard/ShipBlueprintSavegame.h"
#include "game/tutorial/TutorialSavegame.h"
#include "packages/savegameframework/MetaDataSavegame.h"

namespace varnholt {

// Everything the game remembers, one section for each feature. Features write straight into theirs.
struct SavegameData {
  varnholt::CashSavegame CashSavegame;
  varnholt::SuperCashSavegame SuperCashSavegame;
  varnholt::CaptainCashSavegame CaptainCashSavegame;
  varnholt::EnergySavegame EnergySavegame;
  varnholt::TutorialSavegame TutorialSavegame;
  varnholt::ApplicationTimeSavegame ApplicationTimeSavegame;
  varnholt::SessionSavegame SessionSavegame;
  varnholt::IdleSavegame IdleSavegame;
  varnholt::RateUsSavegame RateUsSavegame;
  varnholt::ShipsPoolSavegame ShipsPoolSavegame;
  varnholt::DocksPoolSavegame DocksPoolSavegame;
  varnholt::IslandSavegame IslandSavegame;
  varnholt::IapSavegame IapSavegame;
  varnholt::AdBoostSavegame AdBoostSavegame;
  varnholt::StatisticsSavegame StatisticsSavegame;
  varnholt::ShipBattlesSavegame ShipBattlesSavegame;
  varnholt::AdventureBattleSavegame AdventureBattleSavegame;
  varnholt::ShipPartsPoolSavegame ShipPartsPoolSavegame;
  varnholt::ShipBlueprintSavegame ShipBlueprintSavegame;
  varnholt::DailyRewardsSavegame DailyRewardsSavegame;
  varnholt::ConsecutiveAdSavegame ConsecutiveAdSavegame;
  varnholt::WhatsNewSavegame WhatsNewSavegame;
  varnholt::MissionFeatureSavegame MissionFeatureSavegame;
  varnholt::BoostPoolSavegame BoostPoolSavegame;
  varnholt::BoostCardsPoolSavegame BoostCardsPoolSavegame;
  varnholt::CaptainsPoolSavegame CaptainsPoolSavegame;
  varnholt::CaptainAssignmentsSavegame CaptainAssignmentsSavegame;
  varnholt::PersonalizedAdsSavegame PersonalizedAdsSavegame;
  std::optional<varnholt::MetaDataSavegame> MetaDataSavegame;  // where it stood in older savegames
  void Tell(Fields& f) {
    f("CashSavegame", CashSavegame);
    f("SuperCashSavegame", SuperCashSavegame);
    f("CaptainCashSavegame", CaptainCashSavegame);
    f("EnergySavegame", EnergySavegame);
    f("TutorialSavegame", TutorialSavegame);
    f("ApplicationTimeSavegame", ApplicationTimeSavegame);
    f("SessionSavegame", SessionSavegame);
    f("IdleSavegame", IdleSavegame);
    f("RateUsSavegame", RateUsSavegame);
    f("ShipsPoolSavegame", ShipsPoolSavegame);
    f("DocksPoolSavegame", DocksPoolSavegame);
    f("IslandSavegame", IslandSavegame);
    f("IapSavegame", IapSavegame);
    f("AdBoostSavegame", AdBoostSavegame);
    f("StatisticsSavegame", StatisticsSavegame);
    f("ShipBattlesSavegame", ShipBattlesSavegame);
    f("AdventureBattleSavegame", AdventureBattleSavegame);
    f("ShipPartsPoolSavegame", ShipPartsPoolSavegame);
    f("ShipBlueprintSavegame", ShipBlueprintSavegame);
    f("DailyRewardsSavegame", DailyRewardsSavegame);
    f("ConsecutiveAdSavegame", ConsecutiveAdSavegame);
    f("WhatsNewSavegame", WhatsNewSavegame);
    f("MissionFeatureSavegame", MissionFeatureSavegame);
    f("BoostPoolSavegame", BoostPoolSavegame);
    f("BoostCardsPoolSavegame", BoostCardsPoolSavegame);
    f("CaptainsPoolSavegame", CaptainsPoolSavegame);
    f("CaptainAssignmentsSavegame", CaptainAssignmentsSavegame);
    f("PersonalizedAdsSavegame", PersonalizedAdsSavegame);
    f("MetaDataSavegame", MetaDataSavegame);
  }
};

}  // namespace varnholt
