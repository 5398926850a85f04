#pragma once
#include "base/container/Context.h"
#include "engine/audio/AudioPlayer.h"
#include "engine/storage/IPlayerPrefs.h"
#include "game/shell/IAudioService.h"

namespace varnholt {

// Starts the island's tune and sets the volumes as the player likes them. The switches lie with the device,
// not in the savegame: who starts anew keeps the music off.
class AudioService final : public IAudioService, public IInitializable {
 public:
  using Interfaces = Serves<IAudioService>;
  AudioService(AudioPlayer& audio, IPlayerPrefs& prefs) : _audio(audio), _prefs(prefs) {}

  void Initialize() override {
    Apply(SoundGroup::Music, MusicEnabled());
    Apply(SoundGroup::Sound, SoundEnabled());
    _audio.PlayMusic("music");
  }

  void SetMuteAll(bool mute) override { _audio.MuteAll(mute); }
  bool MusicEnabled() const override { return !_prefs.MusicMuted(); }
  void SetMusicEnabled(bool enabled) override {
    _prefs.SetMusicMuted(!enabled);
    Apply(SoundGroup::Music, enabled);
  }
  bool SoundEnabled() const override { return !_prefs.SoundMuted(); }
  void SetSoundEnabled(bool enabled) override {
    _prefs.SetSoundMuted(!enabled);
    Apply(SoundGroup::Sound, enabled);
  }

 private:
  void Apply(SoundGroup group, bool enabled) {
    constexpr float kAsRecorded = 0, kSilent = -80;  // decibels
    _audio.SetVolume(group, enabled ? kAsRecorded : kSilent);
  }

  AudioPlayer& _audio;
  IPlayerPrefs& _prefs;
};

}  // namespace varnholt
