#pragma once
#include "game/battle/adventure/AdventureBonusCollectibleEffectModel.h"
#include "game/battle/adventure/AdventureCollectibleChoiceGenerator.h"
#include "game/battle/adventure/AdventureCollectiblesSelectionTrigger.h"
#include "game/battle/adventure/AdventureDailyResetModel.h"
#include "game/battle/battlegrounds/AdventureCollectiblesOverviewController.h"
#include "game/battle/battlegrounds/AdventureCollectiblesSelectionPanelView.h"
#include "game/battle/battlegrounds/BattleView.h"
#include "game/island/locations/ISceneLocationChanger.h"
#include "game/screen/panels/PanelController.h"
#include "game/shell/savegame/ISavegameScheduler.h"

namespace varnholt {

// After a won battle of the adventure the player takes one thing along. If it mends ships, they show it.
// Whoever left without choosing does it on the map, before the next battle.
class AdventureCollectiblesSelectionPanelController final
    : public PanelController<AdventureCollectiblesSelectionPanelView> {
 public:
  struct Surroundings {
    const AdventureCollectiblesSelectionTrigger& FindChoice;
    const AdventureBattlePersistence& Adventure;
    const AdventureDailyResetModel& AdventureDays;
    const AdventureCollectibleChoiceGenerator& Choices;
    AdventureCollectiblesPool& Collectibles;
    const AdventureCollectiblesOverviewController::Factory& MakeCollectibles;
    AdventureBonusCollectibleEffectModel& Finds;
    const AdventureCollectibleLocalizationService& CollectibleTexts;
    const ViewLoader& Loader;
    const ISceneLocationChanger& Places;
    ISavegameScheduler& Saving;
    Scheduler& Time;
  };
  AdventureCollectiblesSelectionPanelController(IDisposer& life,
                                                const Lazy<AdventureCollectiblesSelectionPanelView>& view,
                                                const PanelFramework& framework, const Surroundings& around,
                                                const Lazy<BattleView>& battle)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
        _around(around),
        _battle(battle),
        _choice(life) {}
  void Initialize() override;

 private:
  using Callback = AdventureCollectiblesSelectionTrigger::Callback;
  void Show(IDisposer& open) override;
  void OnCollectibleSelected(const CollectibleDto& chosen);
  bool InBattle() const { return _around.Places.Current().Value() == SceneLocation::BattleGrounds; }

  const Surroundings& _around;
  const Lazy<BattleView> _battle;
  CustomLifecycle _choice;
  Callback _onComplete;
};

}  // namespace varnholt
