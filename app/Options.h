#pragma once
#include <cstdint>
#include <filesystem>
#include <optional>
#include <string>
#include <vector>

#include "base/time/DateTime.h"
#include "engine/math/Vec2.h"
#include "engine/scene/Stage.h"

namespace varnholt {

// What was asked for on the command line.
struct Options {
  // Throws std::invalid_argument with a sentence for the player.
  static Options Read(const std::vector<std::string>& arguments);
  static const char* Help();

  bool help = false, headless = false, offline = false;
  std::filesystem::path data;  // the game's private folder
  std::optional<DateTime> clock;
  std::string zone;
  std::uint32_t seed = 0;
  std::optional<Vec2> size;
  Stage::Insets notch;  // what the phone's camera and home bar cover
  std::string script;   // a file, or - for standard input
  std::string backend;  // the address of the harbour server, if not the game's own
};

}  // namespace varnholt
