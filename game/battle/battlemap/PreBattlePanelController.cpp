#include "game/battle/battlemap/PreBattlePanelController.h"

#include "base/reactive/CombineLatest.h"
#include "base/reactive/Timing.h"

namespace varnholt {

void PreBattlePanelController::Initialize() {
  _around.Places.Current().Subscribe(_life, [this](SceneLocation place) {
    if (place == SceneLocation::PreBattle) Open();
  });
  const auto tune = [](SceneLocation place, bool isMapOpen) {
    if (place == SceneLocation::BattleGrounds) return "";  // a fight has its own
    return isMapOpen ? "map" : "music";
  };
  ThrottleFrame(_around.Time,
                CombineLatest(_around.Places.Current(), _panels.IsPanelOpened<PreBattlePanelView>(), tune))
      .Subscribe(_life, [this](const std::string& name) {
        if (!name.empty()) _around.Audio.PlayMusic(name);
      });
}

void PreBattlePanelController::InitializeView() {
  PreBattlePanelView& view = View();
  _nextBattle = _around.MakeNextBattle(view.NextBattle);
  _saga = _around.MakeSaga(view, *_nextBattle);
  _adventure = _around.MakeAdventure(view, *_nextBattle);
  view.LeaveButton().OnClickAsObservable().Subscribe(
      _life, [this] { _around.Places.SwitchTo(SceneLocation::MainIsland); });
  _around.AdventureUnlock.IsUnlocked().Subscribe(_life, [&view](bool unlocked) {
    view.SetBubbleLocked(!unlocked);
    view.BubbleButton().SetInteractable(unlocked);
  });
  view.BubbleButton().OnClickAsObservable().Subscribe(_life, [this] { SwitchBattleMode(); });
  view.BubbleButton().OnClickNonInteractableAsObservable().Subscribe(_life, [this] {
    _around.Banners.ShowBanner(
        _around.Texts.GenericBeatBattleFirstCondition(AdventureUnlockModel::kUnlockSagaBattle));
  });
  StartMode();
}

void PreBattlePanelController::Show(IDisposer&) {
  const IPreBattleController* chosen = _saga.get();
  if (IsAdventure()) chosen = _adventure.get();
  if (_shown != chosen) StartMode();  // the mode was switched before the map opened
  _shown->SetupView();
}

void PreBattlePanelController::SwitchBattleMode() {
  _around.Mode.SwitchBattleSelectionMode();
  View().Clouds.PlayFadeIn(
      {_around.Config.TransitionMaxDelay, _around.Config.TransitionFadeDuration, [this] { StartMode(); }});
}

void PreBattlePanelController::StartMode() {
  _mode.Reset();
  View().SetAdventureModeActive(IsAdventure());
  _around.Hud.SetOnAdventureMap(IsAdventure());
  if (IsAdventure())
    _shown = _adventure.get();
  else
    _shown = _saga.get();
  _shown->Start(_mode);
}

}  // namespace varnholt
