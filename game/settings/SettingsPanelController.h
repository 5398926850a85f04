#pragma once
#include "base/container/IInitializable.h"
#include "engine/text/Texts.h"
#include "game/hud/HudView.h"
#include "game/settings/SettingsPanelView.h"
#include "game/shell/ClientVersion.h"
#include "game/shell/IAudioService.h"

namespace varnholt {

// The gear opens the settings; each switch acts at once.
class SettingsPanelController final : public IInitializable {
 public:
  SettingsPanelController(IDisposer& life, const HudView& hud, SettingsPanelView& view, IAudioService& audio,
                          const Texts& texts)
      : _life(life), _hud(hud), _view(view), _audio(audio), _texts(texts) {}

  void Initialize() override {
    _hud.Settings().OnClickAsObservable().Subscribe(_life, [this] { _view.Open(); });
    _view.Music().OnClickAsObservable().Subscribe(_life, [this] {
      _audio.SetMusicEnabled(!_audio.MusicEnabled());
      ShowSwitches();
    });
    _view.Sound().OnClickAsObservable().Subscribe(_life, [this] {
      _audio.SetSoundEnabled(!_audio.SoundEnabled());
      ShowSwitches();
    });
    _texts.Language().Subscribe(_life, [this] {
      ShowSwitches();
      _view.SetUserInfo(_texts.Get("Version") + " " + ClientVersion::Version);
    });
  }

 private:
  void ShowSwitches() {
    const auto word = [this](bool on) { return _texts.Get(on ? "On" : "Off"); };
    _view.SetMusic(_audio.MusicEnabled(), word(_audio.MusicEnabled()));
    _view.SetSound(_audio.SoundEnabled(), word(_audio.SoundEnabled()));
  }

  IDisposer& _life;
  const HudView& _hud;
  SettingsPanelView& _view;
  IAudioService& _audio;
  const Texts& _texts;
};

}  // namespace varnholt
