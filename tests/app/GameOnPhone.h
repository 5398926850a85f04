#pragma once
#include "app/Device.h"
#include "engine/storage/Assets.h"
#include "game/Game.h"

namespace varnholt {

// The whole game on a phone without a window. What it keeps lies in the folder.
struct GameOnPhone {
  explicit GameOnPhone(const std::filesystem::path& folder, const char* morning = "2026-03-01T09:00:00Z",
                       const std::string& backend = {})
      : device(Asked(folder, morning, backend), atlas, {}, [this](Engine& engine, Hardware& hardware) {
          return std::make_unique<Game>(engine, hardware, assets, atlas);
        }) {}

  const Assets assets;
  const Atlas atlas{assets.Folder("art")};
  Device device;

 private:
  static Options Asked(const std::filesystem::path& folder, const char* morning, const std::string& backend) {
    Options options;
    options.data = folder;
    options.headless = true;
    options.clock = DateTime::Parse(morning);
    options.backend = backend;
    return options;
  }
};

}  // namespace varnholt
