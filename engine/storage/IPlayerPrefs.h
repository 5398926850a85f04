#pragma once
#include <optional>
#include <string>

namespace varnholt {

// What the game remembers about this device and its player outside the savegame.
class IPlayerPrefs {
 public:
  virtual ~IPlayerPrefs() = default;
  virtual bool MusicMuted() const = 0;
  virtual void SetMusicMuted(bool muted) = 0;
  virtual bool SoundMuted() const = 0;
  virtual void SetSoundMuted(bool muted) = 0;
  virtual std::optional<std::string> SavegameId() const = 0;  // none before the first start
  virtual void SetSavegameId(const std::string& id) = 0;
  virtual std::string AdvertisingId() const = 0;
  virtual void SetAdvertisingId(const std::string& id) = 0;
  virtual std::optional<std::string> Organic() const = 0;  // how the player came to the game
  virtual void SetOrganic(const std::string& organic) = 0;
  virtual std::string MediaSource() const = 0;
  virtual void SetMediaSource(const std::string& source) = 0;
  virtual std::string PushNotificationCache() const = 0;
  virtual void SetPushNotificationCache(const std::string& cache) = 0;
  virtual void LogAllPlayerPrefs() = 0;
  virtual bool PlayGamesHasOptedOut() const = 0;
  virtual void SetPlayGamesHasOptedOut(bool optedOut) = 0;
};

}  // namespace varnholt
