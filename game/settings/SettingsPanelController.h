#pragma once
#include "base/logging/LogCalls.h"
#include "engine/text/Texts.h"
#include "game/panels/PanelController.h"
#include "game/settings/LanguageSettingsPanelView.h"
#include "game/settings/SettingsPanelView.h"
#include "game/shell/ClientVersion.h"
#include "game/shell/IAudioService.h"

namespace varnholt {

// Each switch acts at once.
class SettingsPanelController final : public PanelController<SettingsPanelView> {
 public:
  SettingsPanelController(IDisposer& life, const Lazy<SettingsPanelView>& view,
                          const PanelFramework& framework, IAudioService& audio, const Texts& texts)
      : PanelController(life, view, framework, PanelOpenStrategy::ReplaceTopMostPanel),
        _openPanels(framework.OpenPanels),
        _audio(audio),
        _texts(texts) {}

 private:
  void InitializeView() override {
    View().Languages().OnClickAsObservable().Subscribe(
        _life, [this] { _openPanels.OpenPanel<LanguageSettingsPanelView>(); });
    View().Music().OnClickAsObservable().Subscribe(_life, [this] {
      _audio.SetMusicEnabled(!_audio.MusicEnabled());
      ShowSwitches();
    });
    View().Sound().OnClickAsObservable().Subscribe(_life, [this] {
      _audio.SetSoundEnabled(!_audio.SoundEnabled());
      ShowSwitches();
    });
    _texts.Language().Subscribe(_life, [this] {
      ShowSwitches();
      View().SetUserInfo(FormatMessage(_texts.Get("Version"), {ClientVersion::Version}));
    });
  }

  void ShowSwitches() {
    const auto word = [this](bool on) { return _texts.Get(on ? "On" : "Off"); };
    View().SetMusic(_audio.MusicEnabled(), word(_audio.MusicEnabled()));
    View().SetSound(_audio.SoundEnabled(), word(_audio.SoundEnabled()));
  }

  OpenPanelService& _openPanels;
  IAudioService& _audio;
  const Texts& _texts;
};

}  // namespace varnholt
