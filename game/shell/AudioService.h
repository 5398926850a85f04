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
  AudioService(AudioPlayer& audioPlayer, IPlayerPrefs& playerPrefs)
      : _audioPlayer(audioPlayer), _playerPrefs(playerPrefs) {}

  void Initialize() override {
    Apply(SoundGroup::Music, MusicEnabled());
    Apply(SoundGroup::Sound, SoundEnabled());
    _audioPlayer.PlayMusic("music");
  }

  void SetMuteAll(bool mute) override { _audioPlayer.MuteAll(mute); }
  bool MusicEnabled() const override { return !_playerPrefs.MusicMuted(); }
  void SetMusicEnabled(bool enabled) override {
    _playerPrefs.SetMusicMuted(!enabled);
    Apply(SoundGroup::Music, enabled);
  }
  bool SoundEnabled() const override { return !_playerPrefs.SoundMuted(); }
  void SetSoundEnabled(bool enabled) override {
    _playerPrefs.SetSoundMuted(!enabled);
    Apply(SoundGroup::Sound, enabled);
  }

 private:
  void Apply(SoundGroup group, bool enabled) {
    constexpr float kAsRecorded = 0, kSilent = -80;  // decibels
    _audioPlayer.SetVolume(group, enabled ? kAsRecorded : kSilent);
  }

  AudioPlayer& _audioPlayer;
  IPlayerPrefs& _playerPrefs;
};

}  // namespace varnholt
