#pragma once
#include "game/battlemap/BattleShipLevelBlockModel.h"
#include "game/battlemap/PreBattleContentView.h"
#include "game/battlemap/PreBattlePanelTrigger.h"
#include "game/battles/BattleLevelSelectionModel.h"
#include "game/battles/BattleTexts.h"
#include "game/battles/BattleTutorialModel.h"
#include "game/messages/TextBannerService.h"
#include "game/ships/ShipSpritesConfig.h"
#include "game/tutorial/TutorialArrowController.h"

namespace varnholt {

// A tap on a level that can be fought shows who waits there; on another, what comes first.
class BattleShipLevelBlockController {
 public:
  using Factory = varnholt::Factory<BattleShipLevelBlockController(PreBattleContentView& map,
                                                                   std::int32_t index, std::int32_t level)>;
  struct Surroundings {
    const BattleShipLevelBlockModel::Factory& MakeModel;
    BattleLevelSelectionModel& Selection;
    const IBattleModeSelectionModel& Mode;
    const PreBattlePanelTrigger& Details;
    const BattleTutorialModel& Tutorial;
    const TutorialArrowController::Factory& Arrows;
    const ShipSpritesConfig& Sprites;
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
