#pragma once
#include <memory>
#include <optional>

#include "base/container/Context.h"
#include "base/logging/IMVPLogger.h"
#include "engine/loop/Engine.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "game/shell/LoadingScreen.h"
#include "game/shell/SessionService.h"
#include "game/shell/savegame/SavegameStore.h"

namespace varnholt {

// Brings up the contexts that belong to one savegame, at the start and whenever another savegame takes its
// place. One that can be read but not played gives way to the one before it, to its backup, or to a new one.
class SceneManagementService final {
 public:
  using Interfaces = Serves<SceneManagementService>;
  using Install = void (*)(Context& savegame, Context& game);
  SceneManagementService(Install install, Context& root, IDisposer& life, Engine& engine,
                         SavegameStore& savegameFiles, SessionService& sessions, LoadingScreen& loadingScreen,
                         const LocalizationKeys& terms, IMVPLogger& log);

  void InitializeGame() {
    _engine.scheduler.NextFrame(_life, [this] { LoadSavegame(); });
  }
  void LoadSavegame();  // now; the screen is covered already
  // Begins anew with the savegame that is on the disk, as soon as it can. Returns at once.
  void ReloadSavegame();
  void EndSavegame();

  const IReadOnlyReactiveProperty<bool>& CanBePlayed() const { return _canBePlayed; }
  Context& Savegame() const;  // throws while none can be played

 private:
  void LoadGame();
  void TryAnother();
  void Stop(const LoadError& error);

  const Install _install;
  Context& _root;
  IDisposer& _life;
  Engine& _engine;
  SavegameStore& _savegameFiles;
  SessionService& _sessions;
  LoadingScreen& _loadingScreen;
  const LocalizationKeys& _terms;
  IMVPLogger& _log;
  std::unique_ptr<Context> _savegame, _game;
  std::optional<GameSavegame> _before;  // was played until the reload
  bool _isReplaced = false;             // on the disk, since it was read
  ReactiveProperty<bool> _canBePlayed;
};

}  // namespace varnholt
