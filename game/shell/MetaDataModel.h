#pragma once
#include "base/container/IInitializable.h"
#include "base/reactive/Scheduler.h"
#include "game/shell/savegame/GameSavegame.h"
#include "game/shell/savegame/ISavegameScheduler.h"

namespace varnholt {

// Writes on the savegame's cover how old it is, what there is on the island, and which build of the game
// saved it.
class MetaDataModel final : public IInitializable {
 public:
  MetaDataModel(IDisposer& life, GameSavegame& savegame, ISavegameScheduler& saving, Scheduler& time);
  void Initialize() override;

 private:
  IDisposer& _life;
  const SavegameData& _data;
  MetaDataSavegame& _metaData;
  ISavegameScheduler& _saving;
  Scheduler& _time;
};

}  // namespace varnholt
