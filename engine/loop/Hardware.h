#pragma once
#include <cstdint>
#include <filesystem>
#include <optional>

#include "base/time/TimeSpan.h"
#include "engine/audio/AudioPlayer.h"
#include "engine/loop/NotificationTray.h"
#include "engine/storage/AddressOpener.h"
#include "engine/storage/PreferenceStore.h"

namespace varnholt {

// What a phone has besides its screen. Each run of the game finds it anew.
struct Hardware {
  struct Kind {
    std::filesystem::path data;        // the game's private folder
    std::filesystem::path sounds;      // where its sounds lie
    bool quiet = true;                 // no loudspeaker, and no other programs to open
    std::uint32_t seed = 0;            // of all luck; 0: another one each time
    std::optional<bool> network = {};  // whether there is one; otherwise the computer knows
    TimeSpan clockAhead = {};
    std::string backend = {};  // where the game's servers are, if not where its settings say
  };
  explicit Hardware(const Kind& kind)
      : data(kind.data),
        seed(kind.seed),
        network(kind.network),
        clockAhead(kind.clockAhead),
        backend(kind.backend),
        audio(kind.sounds, kind.quiet),
        addresses(kind.quiet ? AddressOpener(std::vector<std::string>{}) : AddressOpener()),
        preferences(data / "preferences.json"),
        notifications(preferences,
                      kind.quiet ? std::vector<std::string>{}
                                 : std::vector<std::string>{"notify-send", "--app-name=Varnholt", "--"}) {}

  const std::filesystem::path data;
  const std::uint32_t seed;
  std::optional<bool> network;  // can be switched on and off
  TimeSpan clockAhead;          // of the right time: a clock can be set
  const std::string backend;
  AudioPlayer audio;
  AddressOpener addresses;
  PreferenceStore preferences;
  NotificationTray notifications;
};

}  // namespace varnholt
