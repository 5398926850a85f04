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
  DataPrivacyPromptModel(IDisposer& life, const IPlayerPrefs& playerPrefs, DataPrivacyProcessor& processor,
                         SceneManagementService& scenes, Scheduler& scheduler)
      : _life(life),
        _playerPrefs(playerPrefs),
        _processor(processor),
        _scenes(scenes),
        _scheduler(scheduler) {}

  void Initialize() override {
    _processor.InitializePrivacyFlowAsync(IsBlank(_playerPrefs.SavegameId().value_or("")));
    StartGame();
  }

 private:
  // It waits one frame: long enough for a consent platform that knows its answer.
  void StartGame() {
    _scheduler.NextFrame(_life, [this] {
      if (!_processor.IsAsking().Value()) return _scenes.LoadSavegame();
      _processor.IsAsking().IfFalse().First().Subscribe(_life, [this] { StartGame(); });
    });
  }

  IDisposer& _life;
  const IPlayerPrefs& _playerPrefs;
  DataPrivacyProcessor& _processor;
  SceneManagementService& _scenes;
  Scheduler& _scheduler;
};

}  // namespace varnholt
