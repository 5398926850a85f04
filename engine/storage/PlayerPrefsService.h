#pragma once
#include "base/records/JsonRecord.h"
#include "base/time/DateTime.h"
#include "engine/storage/IPlayerPrefs.h"
#include "engine/storage/PreferenceStore.h"

namespace varnholt {

// Gives the stored keys their types. Every getter reads the store anew: others write there too.
class PlayerPrefsService final : public IPlayerPrefs {
 public:
  explicit PlayerPrefsService(PreferenceStore& preferences) : _preferences(preferences) {}

  bool MusicMuted() const override { return Flag("Audio.MusicMuted"); }
  void SetMusicMuted(bool muted) override { SetFlag("Audio.MusicMuted", muted); }
  bool SoundMuted() const override { return Flag("Audio.SoundMuted"); }
  void SetSoundMuted(bool muted) override { SetFlag("Audio.SoundMuted", muted); }
  std::optional<std::string> SavegameId() const override { return Text("SavegameId"); }
  void SetSavegameId(const std::string& id) override { SetText("SavegameId", id); }
  std::string AdvertisingId() const override { return _preferences.Text("AdvertisingId"); }
  void SetAdvertisingId(const std::string& id) override { SetText("AdvertisingId", id); }
  std::optional<std::string> Organic() const override { return Text("Metadata.Organic"); }
  void SetOrganic(const std::string& organic) override { SetText("Metadata.Organic", organic); }
  std::string MediaSource() const override { return _preferences.Text("Metadata.MediaSource"); }
  void SetMediaSource(const std::string& source) override { SetText("Metadata.MediaSource", source); }
  std::string PushNotificationCache() const override { return _preferences.Text(kCache); }
  void SetPushNotificationCache(const std::string& cache) override { SetText(kCache, cache); }
  void LogAllPlayerPrefs() override {}
  bool PlayGamesHasOptedOut() const override { return Flag("Google.PlayGames.HasOptedOut"); }
  void SetPlayGamesHasOptedOut(bool optedOut) override { SetFlag("Google.PlayGames.HasOptedOut", optedOut); }

  // Flags, texts and numbers are written to the disk at once; moments and records when one of those is.
  bool Flag(std::string_view key) const { return _preferences.Int(key) > 0; }
  void SetFlag(std::string_view key, bool value) { SetInt(key, value ? 1 : 0); }
  void SetInt(std::string_view key, std::int32_t value);
  std::optional<std::string> Text(std::string_view key) const;
  void SetText(std::string_view key, std::string value);
  DateTime Moment(std::string_view key, DateTime fallback) const;
  void SetMoment(std::string_view key, DateTime value);
  template <Record R>
  R Value(std::string_view key) const {
    return FromJson<R>(_preferences.Text(key, "{}"));
  }
  template <Record R>
  void SetValue(std::string_view key, const R& value) {
    _preferences.Set(key, ToJson(value));
  }

 private:
  static constexpr std::string_view kCache = "PushNotifications.ScheduleCache";
  PreferenceStore& _preferences;
};

}  // namespace varnholt
