#pragma once
#include "base/app/ISubContextFactory.h"
#include "game/battle/BattleProviderSelectionModel.h"
#include "game/island/locations/ISceneLocationChanger.h"

namespace varnholt {

// Takes the player into battle and back to the map. Each battle has a small context of its own, which ends
// with it.
class ShipBattlesLauncher {
 public:
  ShipBattlesLauncher(IDisposer& life, ISubContextFactory& contexts, ISceneLocationChanger& places,
                      const BattleProviderSelectionModel& battles)
      : _life(life), _contexts(contexts), _places(places), _battles(battles) {}

  void Launch();  // throws while there is one
  void CloseBattle();

 private:
  IDisposer& _life;
  ISubContextFactory& _contexts;
  ISceneLocationChanger& _places;
  const BattleProviderSelectionModel& _battles;
  Ref<ISubContext> _battle;
};

}  // namespace varnholt
