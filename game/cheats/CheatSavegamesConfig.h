#pragma once
#include <algorithm>
#include <vector>

#include "engine/storage/Assets.h"

namespace varnholt {

// Islands to try things out on: each is a file in assets/savegames, and its name the title.
class CheatSavegamesConfig {
 public:
  CheatSavegamesConfig() {
    const Assets assets;
    if (!assets.Has("savegames")) return;
    for (const auto& file : std::filesystem::directory_iterator(assets.Folder("savegames")))
      if (file.path().extension() == ".json") _savegames.push_back(file.path());
    std::ranges::sort(_savegames);
  }
  const std::vector<std::filesystem::path>& CheatSavegames() const { return _savegames; }

 private:
  std::vector<std::filesystem::path> _savegames;
};

}  // namespace varnholt
