#pragma once
#include <array>
#include <cstdint>
#include <string>

namespace varnholt {

// The names of the captains' pictures, and of the colour behind each: it is the opposite to the hair.
struct CaptainPortraits {
  static std::string GetPortrait(std::int32_t captainId) { return "captain_" + std::to_string(captainId); }
  static std::string Small(std::int32_t captainId) { return GetPortrait(captainId) + "_small"; }
  static std::string Unknown(std::int32_t captainId) { return GetPortrait(captainId) + "_unknown"; }
  static const char* Sky(std::int32_t captainId) {
    static constexpr std::array kSkies{"teal", "coral",  "blue",   "violet", "green", "coral",
                                       "blue", "teal",   "violet", "blue",   "green", "pink",
                                       "blue", "orange", "yellow", "blue"};
    return kSkies.at(static_cast<std::size_t>(captainId - 1) % kSkies.size());
  }
  static constexpr const char* kUnknownSky = "#5F8FD8";
};

}  // namespace varnholt
