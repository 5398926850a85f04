#pragma once
#include "engine/audio/AudioPlayer.h"
#include "game/battle/adventure/AdventureUnlockModel.h"
#include "game/battle/battlemap/AdventurePreBattleController.h"
#include "game/battle/battlemap/SagaPreBattleController.h"
#include "game/hud/HudModel.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/panels/PanelController.h"

namespace varnholt {

// Shows the map of the mode that was chosen, and lets the player switch to the other one.
class PreBattlePanelController final : public PanelController<PreBattlePanelView> {
 public:
  struct Surroundings {
    const PreBattleNextBattleController::Factory& MakeNextBattle;
    const SagaPreBattleController::Factory& MakeSaga;
    const AdventurePreBattleController::Factory& MakeAdventure;
    IBattleModeSelectionModel& Mode;
    ISceneLocationChanger& Places;
    HudModel& Hud;
    const AdventureUnlockModel& AdventureUnlock;
    TextBannerService& Banners;
    const BattleShipConfig& Config;
    AudioPlayer& Audio;
    Scheduler& Time;
    const BattleTexts& Texts;
  };
  PreBattlePanelController(IDisposer& life, const Lazy<PreBattlePanelView>& view,
                           const PanelFramework& framework, const Surroundings& around)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenAndCloseAllOthers),
        _around(around),
        _mode(life) {}
  void Initialize() override;

 private:
  void InitializeView() override;
  void Show(IDisposer& open) override;
  void SwitchBattleMode();
  void StartMode();
  bool IsAdventure() const { return _around.Mode.SelectedBattleMode().Value() == BattleMode::Adventure; }

  const Surroundings& _around;
  CustomLifecycle _mode;
  std::shared_ptr<PreBattleNextBattleController> _nextBattle;
  std::shared_ptr<SagaPreBattleController> _saga;
  std::shared_ptr<AdventurePreBattleController> _adventure;
  IPreBattleController* _shown = nullptr;  // after a switch still the old mode, until clouds hide it
};

}  // namespace varnholt
