#include "game/shell/savegame/SavegameScheduler.h"

#include "packages/promises/Combine.h"

namespace varnholt {

SavegameScheduler::SavegameScheduler(IDisposer& life, GameSavegame& savegame, SavegameStore& savegameFiles,
                                     All<ISavegameSaver> savers, IDispatcher& dispatcher, Scheduler& time,
                                     IMVPLogger& log)
    : _life(life),
      _savegame(savegame),
      _savegameFiles(savegameFiles),
      _savers(std::move(savers)),
      _dispatcher(dispatcher),
      _time(time),
      _log(log) {}

void SavegameScheduler::Initialize() {
  // The phone may end a game in the background, or one that quits, at any moment from here on.
  const auto saveForGood = [this] {
    if (_enabled) SaveAll();
    _savegameFiles.Flush();
  };
  _dispatcher.OnApplicationPauseEnter().Subscribe(_life, saveForGood);
  _dispatcher.OnApplicationQuit().Subscribe(_life, saveForGood);
  for (ISavegameSaver& saver : _savers) {
    const auto save = [this, &saver] {
      if (_enabled && !_replaced) Save(saver, UpToDate());
    };
    _time.Every(_life, saver.DueTime(), saver.Interval(), save);
    saver.OnFreeAgain().Subscribe(_life, save);
  }
}

// A place that can't be written must not keep the others from saving.
void SavegameScheduler::Save(ISavegameSaver& saver, const SavegameSnapshot& savegame) {
  try {
    saver.Save(savegame);
  } catch (const std::exception& error) {
    _log.Error("[Savegame] {0}", std::string(error.what()));
  }
}

SavegameSnapshot SavegameScheduler::UpToDate() {
  _onBeforeSaving.OnNext();
  return _savegame;
}

void SavegameScheduler::SaveAll() {
  if (_replaced) return;
  const SavegameSnapshot savegame = UpToDate();
  for (ISavegameSaver& saver : _savers) Save(saver, savegame);
}

IPromise<> SavegameScheduler::SaveForGood() {
  if (_replaced) return Promise::Never();
  const SavegameSnapshot savegame = UpToDate();
  return Promise::WaitAll(_savegameFiles.Save(savegame), _savegameFiles.SaveBackup(savegame))
      .ThenContinueWith(_life, [this](Unit) { return _replaced ? Promise::Never() : Promise::Resolve(); });
}

void SavegameScheduler::Resume() {
  _enabled = true;
  SaveAll();
}

void SavegameScheduler::Replace(const GameSavegame& savegame) {
  _replaced = true;  // the old one must not be written over it
  _savegameFiles.Save(savegame);
  _savegameFiles.SaveBackup(savegame);
}

}  // namespace varnholt
