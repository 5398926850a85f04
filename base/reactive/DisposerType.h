#pragma once
#include <cstdint>
#include <string>

namespace varnholt {

// Which context a disposer stands for.
enum class DisposerType : std::int32_t { Game = 0, Savegame = 1, Project = 2, GameRoot = 3, SubContext = 4 };

// Its name in the colour it has in the log console.
std::string ToColoredDisposerName(DisposerType type);

}  // namespace varnholt
