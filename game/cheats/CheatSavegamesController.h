#pragma once
#include "engine/storage/Files.h"
#include "engine/storage/PreferenceStore.h"
#include "game/cheats/CheatSavegamesConfig.h"
#include "game/cheats/CheatSavegamesView.h"
#include "game/screen/panels/PanelController.h"
#include "game/shell/SavegameStorageModel.h"

namespace varnholt {

// Lets testers go on with another island: the running game is gone then.
class CheatSavegamesController final : public PanelController<CheatSavegamesView> {
 public:
  CheatSavegamesController(IDisposer& life, const Lazy<CheatSavegamesView>& view,
                           const PanelFramework& framework, const CheatSavegamesConfig& config,
                           const GameSavegame& savegame, SavegameStorageModel& savegames,
                           PreferenceStore& preferences)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenAndCloseAllOthers),
        _config(config),
        _savegame(savegame),
        _savegames(savegames),
        _preferences(preferences) {}

 private:
  static constexpr const char* kQuickSave = "QuickSave";

  void InitializeView() override {
    for (const std::filesystem::path& file : _config.CheatSavegames())
      View().Add(file.stem()).LoadSavegameButton().OnClickAsObservable().Subscribe(_life, [this, file] {
        _savegames.ReplaceLocal(ReadFile(file));
      });
    View().QuickSaveButton().OnClickAsObservable().Subscribe(
        _life, [this] { _preferences.Set(kQuickSave, ToJson(_savegame)); });
    View().QuickLoadButton().OnClickAsObservable().Subscribe(
        _life, [this] { _savegames.ReplaceLocal(_preferences.Text(kQuickSave)); });
  }

  const CheatSavegamesConfig& _config;
  const GameSavegame& _savegame;
  SavegameStorageModel& _savegames;
  PreferenceStore& _preferences;
};

}  // namespace varnholt
