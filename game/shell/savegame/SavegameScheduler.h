#pragma once
#include "base/app/IDispatcher.h"
#include "base/container/Context.h"
#include "base/logging/IMVPLogger.h"
#include "base/reactive/Scheduler.h"
#include "base/reactive/Subject.h"
#include "game/shell/savegame/ISavegameScheduler.h"
#include "game/shell/savegame/SavegameStore.h"
#include "packages/savegameframework/ISavegameSaver.h"

namespace varnholt {

// Each saver has its own rhythm; when the game goes to the background or ends, all save at once.
class SavegameScheduler final : public ISavegameScheduler, public IInitializable {
 public:
  using Interfaces = Serves<ISavegameScheduler, SavegameScheduler>;
  SavegameScheduler(IDisposer& life, GameSavegame& savegame, SavegameStore& savegameFiles,
                    All<ISavegameSaver> savers, IDispatcher& dispatcher, Scheduler& time, IMVPLogger& log);
  void Initialize() override;

  const Observable<Unit>& OnBeforeSaving() const override { return _onBeforeSaving; }
  void SaveAll() override;
  IPromise<> SaveForGood() override;
  void Suspend() override { _enabled = false; }
  void Resume() override;
  // The savegame for whoever saves or shows it elsewhere. It has also what is only written down before each
  // save, such as the time played.
  SavegameSnapshot UpToDate();
  // Writes another savegame in its place on the disk; the cloud gets it only once it is being played. The
  // running features still belong to the old one, which is not saved any more: reload afterwards.
  void Replace(const GameSavegame& savegame);

 private:
  void Save(ISavegameSaver& saver, const SavegameSnapshot& savegame);

  IDisposer& _life;
  GameSavegame& _savegame;
  SavegameStore& _savegameFiles;
  All<ISavegameSaver> _savers;
  IDispatcher& _dispatcher;
  Scheduler& _time;
  IMVPLogger& _log;
  Subject<Unit> _onBeforeSaving;
  bool _enabled = true, _replaced = false;
};

}  // namespace varnholt
