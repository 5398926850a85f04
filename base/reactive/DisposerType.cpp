/*
 * Turns a disposer type into its name, passed through Colorize with one of four colours; Game and
 * GameRoot share one.
 */
#include "base/reactive/DisposerType.h"

#include <stdexcept>

#include "base/text/StringExtensions.h"

namespace varnholt {
namespace {

constexpr std::uint32_t kBlue = 0x00BFFFFF, kGreen = 0x009900FF, kMagenta = 0xFF00FFFF, kOrange = 0xE66600FF;

}  // namespace

std::string ToColoredDisposerName(DisposerType type) {
  switch (type) {
    case DisposerType::Game:
      return Colorize("Game", kBlue);
    case DisposerType::Savegame:
      return Colorize("Savegame", kGreen);
    case DisposerType::Project:
      return Colorize("Project", kMagenta);
    case DisposerType::GameRoot:
      return Colorize("GameRoot", kBlue);
    case DisposerType::SubContext:
      return Colorize("SubContext", kOrange);
  }
  // Only a number that was cast to the enum without having a case gets here: 5 throws "type: there
  // is no disposer type 5".
  throw std::out_of_range("type: there is no disposer type " +
                          std::to_string(static_cast<std::int32_t>(type)));
}

}  // namespace varnholt
