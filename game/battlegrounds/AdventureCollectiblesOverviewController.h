#pragma once
#include "base/container/IInitializable.h"
#include "base/reactive/SerialDisposable.h"
#include "engine/views/IViewPool.h"
#include "game/adventure/AdventureCollectiblesPool.h"
#include "game/battlegrounds/AdventureCollectibleLocalizationService.h"
#include "game/battlegrounds/AdventureCollectiblesOverviewItemView.h"
#include "game/battlegrounds/BattleUiView.h"
#include "game/battles/IBattleModeSelectionModel.h"

namespace varnholt {

// Lists what was found on this adventure. A tap tells what one of them does.
class AdventureCollectiblesOverviewController final : public IInitializable {
 public:
  struct Surroundings {
    const IBattleModeSelectionModel& Mode;
    const AdventureCollectiblesPool& Collectibles;
    IViewPool<AdventureCollectiblesOverviewItemView>& Items;
    const AdventureCollectibleLocalizationService& Texts;
    const ViewLoader& Views;
    Scheduler& Time;
  };
  AdventureCollectiblesOverviewController(IDisposer& life, BattleUiView& view, const Surroundings& around)
      : _life(life), _view(view), _around(around) {}
  void Initialize() override;

 private:
  void AddCollectible(const AdventureCollectibleSavegame& collectible);

  IDisposer& _life;
  BattleUiView& _view;
  const Surroundings& _around;
  SerialDisposable _hiding;
};

}  // namespace varnholt
