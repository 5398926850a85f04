#pragma once
#include "game/battle/BattleLevelSelectionModel.h"
#include "game/battle/BattleTexts.h"
#include "game/battle/BattleTutorialModel.h"
#include "game/battle/battlemap/BattleShipLevelBlockModel.h"
#include "game/battle/battlemap/PreBattleContentView.h"
#include "game/battle/battlemap/PreBattlePanelTrigger.h"
#include "game/fleet/ships/ShipSpritesConfig.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/tutorial/TutorialArrowController.h"

namespace varnholt {

// A tap on a level that can be fought shows who waits there; on another, what comes first.
class BattleShipLevelBlockController {
 public:
  using Factory = varnholt::Factory<BattleShipLevelBlockController(PreBattleContentView& map,
                                                                   std::int32_t index, std::int32_t level)>;
  struct Surroundings {
    const BattleShipLevelBlockModel::Factory& MakeModel;
    BattleLevelSelectionModel& Level;
    const IBattleModeSelectionModel& Mode;
    const PreBattlePanelTrigger& LevelDetails;
    const BattleTutorialModel& BattleGuide;
    const TutorialArrowController::Factory& Arrows;
    const ShipSpritesConfig& ShipSprites;
    TextBannerService& Banners;
    const BattleTexts& Texts;
  };
  // The level's place on the map is counted from 0.
  BattleShipLevelBlockController(PreBattleContentView& map, std::int32_t index, std::int32_t level,
                                 IDisposer& life, const Surroundings& around);

 private:
  void ShowNextBattle();
  void ShowFleet(PreBattleContentView& map, std::int32_t index);

  const Surroundings& _around;
  const std::shared_ptr<BattleShipLevelBlockModel> _model;
};

}  // namespace varnholt
