#pragma once
#include "base/container/IInitializable.h"
#include "engine/storage/IPlayerPrefs.h"
#include "game/player/privacy/DataPrivacyProcessor.h"
#include "game/shell/SceneManagementService.h"

namespace varnholt {

// Leads from the start of the program to the island. Only a question to the player stands in between: while
// the consent platform is still thinking, or when anything here fails, the island comes all the same.
class DataPrivacyPromptModel final : public IInitializable {
 public:
  DataPrivacyPromptModel(IDisposer& life, const IPlayerPrefs& prefs, DataPrivacyProcessor& processor,
                         SceneManagementService& scenes, Scheduler& time)
      : _life(life), _prefs(prefs), _processor(processor), _scenes(scenes), _time(time) {}

  void Initialize() override {
    _processor.InitializePrivacyFlowAsync(IsBlank(_prefs.SavegameId().value_or("")));
    StartGame();
  }

 private:
  // It waits one frame: long enough for a consent platform that knows its answer.
  void StartGame() {
    _time.NextFrame(_life, [this] {
      if (!_processor.IsAsking().Value()) return _scenes.LoadSavegame();
      _processor.IsAsking().IfFalse().First().Subscribe(_life, [this] { StartGame(); });
    });
  }

  IDisposer& _life;
  const IPlayerPrefs& _prefs;
  DataPrivacyProcessor& _processor;
  SceneManagementService& _scenes;
  Scheduler& _time;
};

}  // namespace varnholt
