#pragma once
#include "base/app/ISubContextFactory.h"
#include "base/container/Serves.h"
#include "game/battle/BattleProviderSelectionModel.h"
#include "game/battle/IShipBattlesLauncher.h"
#include "game/island/locations/ISceneLocationChanger.h"

namespace varnholt {

// Each battle has a small context of its own, which ends with it.
class ShipBattlesLauncher final : public IShipBattlesLauncher {
 public:
  using Interfaces = Serves<IShipBattlesLauncher>;
  ShipBattlesLauncher(IDisposer& life, ISubContextFactory& contexts, ISceneLocationChanger& places,
                      const BattleProviderSelectionModel& battles)
      : _life(life), _contexts(contexts), _places(places), _battles(battles) {}

  void Launch() override;
  void CloseBattle() override;
  bool IsInBattle() const override { return _battle && !_battle->Ended(); }

 private:
  IDisposer& _life;
  ISubContextFactory& _contexts;
  ISceneLocationChanger& _places;
  const BattleProviderSelectionModel& _battles;
  Ref<ISubContext> _battle;
};

}  // namespace varnholt
