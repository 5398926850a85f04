#pragma once
#include <cstdint>
#include <filesystem>

#include "engine/audio/AudioPlayer.h"
#include "engine/storage/AddressOpener.h"
#include "engine/storage/PreferenceStore.h"

namespace varnholt {

// What a phone has besides its screen. It is made anew for each run of the game.
struct Hardware {
  std::filesystem::path data;  // the game's private folder
  std::uint32_t seed = 0;      // of all luck; 0: another one each time
  AudioPlayer& audio;
  AddressOpener& addresses;
  PreferenceStore preferences{data / "preferences.json"};
};

}  // namespace varnholt
