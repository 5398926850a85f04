#pragma once

namespace varnholt {

// The player's two switches, and silence for as long as something else wants to be heard.
class IAudioService {
 public:
  virtual ~IAudioService() = default;
  virtual void SetMuteAll(bool mute) = 0;  // both switches stay as they are
  virtual bool MusicEnabled() const = 0;
  virtual void SetMusicEnabled(bool enabled) = 0;
  virtual bool SoundEnabled() const = 0;
  virtual void SetSoundEnabled(bool enabled) = 0;
};

}  // namespace varnholt
