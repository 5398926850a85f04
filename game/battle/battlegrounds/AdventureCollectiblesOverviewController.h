#pragma once
#include "base/app/IDispatcher.h"
#include "base/container/Factory.h"
#include "base/reactive/SerialDisposable.h"
#include "engine/input/EventSystem.h"
#include "engine/views/IViewPool.h"
#include "game/battle/adventure/AdventureCollectiblesPool.h"
#include "game/battle/battlegrounds/AdventureCollectibleLocalizationService.h"
#include "game/battle/battlegrounds/AdventureCollectiblesOverviewItemView.h"
#include "game/battle/battlegrounds/AdventureCollectiblesOverviewView.h"

namespace varnholt {

// Lists what was found on this adventure. A tap tells what one of them does.
class AdventureCollectiblesOverviewController {
 public:
  using Factory =
      varnholt::Factory<AdventureCollectiblesOverviewController(AdventureCollectiblesOverviewView& view)>;
  struct Surroundings {
    const AdventureCollectiblesPool& Collectibles;
    IViewPool<AdventureCollectiblesOverviewItemView>& Items;
    const AdventureCollectibleLocalizationService& CollectibleTexts;
    const ViewLoader& Loader;
    const EventSystem& Events;
    const IDispatcher& Dispatcher;
    Scheduler& Time;
  };
  AdventureCollectiblesOverviewController(AdventureCollectiblesOverviewView& view, IDisposer& life,
                                          const Surroundings& around);

 private:
  void AddCollectible(const AdventureCollectibleSavegame& collectible);

  IDisposer& _life;
  AdventureCollectiblesOverviewView& _view;
  const Surroundings& _around;
  SerialDisposable _hiding;
  bool _wasTouched = false;
};

}  // namespace varnholt
