#pragma once
#include <cstdint>
#include <filesystem>

#include "engine/audio/AudioPlayer.h"
#include "engine/storage/AddressOpener.h"
#include "engine/storage/PreferenceStore.h"

namespace varnholt {

// What a phone has besides its screen. Each run of the game finds it anew.
struct Hardware {
  struct Kind {
    std::filesystem::path data;    // the game's private folder
    std::filesystem::path sounds;  // where its sounds lie
    bool quiet = true;             // no loudspeaker, and no other programs to open
    std::uint32_t seed = 0;        // of all luck; 0: another one each time
    bool offline = false;          // whatever network there is
  };
  explicit Hardware(const Kind& kind)
      : data(kind.data),
        seed(kind.seed),
        offline(kind.offline),
        audio(kind.sounds, kind.quiet),
        addresses(kind.quiet ? AddressOpener(std::vector<std::string>{}) : AddressOpener()),
        preferences(data / "preferences.json") {}

  const std::filesystem::path data;
  const std::uint32_t seed;
  const bool offline;
  AudioPlayer audio;
  AddressOpener addresses;
  PreferenceStore preferences;
};

}  // namespace varnholt
