#include "game/shell/SceneManagementService.h"

#include <stdexcept>

#include "base/app/TickWith.h"

namespace varnholt {

SceneManagementService::SceneManagementService(Install install, Context& root, IDisposer& life,
                                               Engine& engine, SavegameStore& savegameFiles,
                                               SessionService& sessions, LoadingScreen& loadingScreen,
                                               const LocalizationKeys& terms, IMVPLogger& log)
    : _install(install),
      _root(root),
      _life(life),
      _engine(engine),
      _savegameFiles(savegameFiles),
      _sessions(sessions),
      _loadingScreen(loadingScreen),
      _terms(terms),
      _log(log) {}

Context& SceneManagementService::Savegame() const {
  if (!_canBePlayed.Value()) throw std::runtime_error("the island is still being loaded");
  return *_savegame;
}

void SceneManagementService::ReloadSavegame() {
  _isReplaced = true;
  if (!_canBePlayed.Value()) return;
  _canBePlayed.Set(false);
  _loadingScreen.Show([this] {
    _before = _savegame->Get<GameSavegame>();
    EndSavegame();
    InitializeGame();
  });
}

void SceneManagementService::LoadSavegame() {
  _isReplaced = false;
  try {
    _savegameFiles.HoldWrites();
    _savegame = std::make_unique<Context>("Savegame", &_root);
    _game = std::make_unique<Context>("Game", _savegame.get());
    _install(*_savegame, *_game);
    auto& savegame = _savegame->Get<GameSavegame>();
    _sessions.SetSavegame(_savegame->Lifetime(), savegame.Id, savegame.Data.SessionSavegame);
    _savegame->Start();
  } catch (const LoadError& error) {
    return Stop(error);
  } catch (const std::exception&) {
    return TryAnother();
  }
  // Ships that were under way resume with the game; what was earned meanwhile is known by then.
  _engine.scheduler.AfterFrames(_savegame->Lifetime(), 2, [this] { LoadGame(); });
}

void SceneManagementService::LoadGame() {
  try {
    _game->Start();
    TickWith(_engine.dispatcher, *_savegame);
    TickWith(_engine.dispatcher, *_game);
  } catch (const std::exception&) {
    if (!_isReplaced) return TryAnother();
  }
  _savegameFiles.ReleaseWrites();
  if (_isReplaced) {  // while it was being loaded
    EndSavegame();
    return InitializeGame();
  }
  _before.reset();
  _canBePlayed.Set(true);
  _loadingScreen.Hide();
  _sessions.OnGameSceneStartEvent();
}

// The island may be whole, and a new one must not take its place.
void SceneManagementService::Stop(const LoadError& error) {
  EndSavegame();
  _log.Error("[Savegame] Nothing was changed. {0}", error.Description);
  _loadingScreen.Stop(error.Reason == LoadErrorReason::SavegameVersionTooHigh
                          ? _terms.Get("UpdateGameVersionDescription")
                          : _terms.Get("SavegameUnreadable"));
}

// Otherwise such a savegame would lock the player out at every start from now on.
void SceneManagementService::TryAnother() {
  const Exception error = Exception::Current();
  EndSavegame();
  _log.Error("[Savegame] It can't be played: {0}", error.Message());
  const bool isAnother = _savegameFiles.RefuseLoaded();
  if (_before) {
    _savegameFiles.ReleaseWrites();
    _savegameFiles.Save(*_before);
    _savegameFiles.SaveBackup(*_before);
    _before.reset();
  } else if (!isAnother) {
    _engine.failure = std::current_exception();  // not even a new one: the game itself is at fault
    return;
  }
  InitializeGame();
}

void SceneManagementService::EndSavegame() {
  _canBePlayed.Set(false);
  if (_game) Context::Drop(std::move(_game));
  if (_savegame) Context::Drop(std::move(_savegame));
}

}  // namespace varnholt
