#pragma once
#include <optional>

#include "game/battle/adventure/AdventureBattleSavegame.h"
#include "game/battle/saga/ShipBattlesSavegame.h"
#include "game/daily/calendar/DailyRewardsSavegame.h"
#include "game/daily/missions/MissionFeatureSavegame.h"
#include "game/daily/news/WhatsNewSavegame.h"
#include "game/daily/opinion/RateUsSavegame.h"
#include "game/economy/CaptainCashSavegame.h"
#include "game/economy/CashSavegame.h"
#include "game/economy/EnergySavegame.h"
#include "game/economy/ShipPartsPoolSavegame.h"
#include "game/economy/StatisticsSavegame.h"
#include "game/economy/SuperCashSavegame.h"
#include "game/economy/boosts/AdBoostSavegame.h"
#include "game/economy/boosts/BoostCardsPoolSavegame.h"
#include "game/economy/boosts/BoostPoolSavegame.h"
#include "game/economy/purchases/IapSavegame.h"
#include "game/fleet/ShipsPoolSavegame.h"
#include "game/fleet/captains/CaptainAssignmentsSavegame.h"
#include "game/fleet/captains/CaptainsPoolSavegame.h"
#include "game/fleet/docks/DocksPoolSavegame.h"
#include "game/fleet/shipyard/ShipBlueprintSavegame.h"
#include "game/idle/IdleSavegame.h"
#include "game/island/IslandSavegame.h"
#include "game/screen/tutorial/TutorialSavegame.h"
#include "game/shell/ApplicationTimeSavegame.h"
#include "game/shell/SessionSavegame.h"
#include "game/videos/adboost/PersonalizedAdsSavegame.h"
#include "game/videos/consecutiveads/ConsecutiveAdSavegame.h"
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
