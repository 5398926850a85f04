#pragma once
#include <array>
#include <cstdint>
#include <string>

#include "engine/render/Color.h"

namespace varnholt {

// The names of the captains' pictures, and the colour behind each: it is the opposite to the hair.
struct CaptainPortraits {
  static std::string GetPortrait(std::int32_t captainId) { return "captain_" + std::to_string(captainId); }
  static std::string Small(std::int32_t captainId) { return GetPortrait(captainId) + "_small"; }
  static std::string Unknown(std::int32_t captainId) { return GetPortrait(captainId) + "_unknown"; }
  static Color Sky(std::int32_t captainId) {
    constexpr Color kTeal = Color::Rgb(0x7FE2D6), kCoral = Color::Rgb(0xFF9F8A), kBlue = Color::Rgb(0x84BEFF),
                    kViolet = Color::Rgb(0xC0A6FA), kGreen = Color::Rgb(0xA2E285),
                    kPink = Color::Rgb(0xFFA6C4), kOrange = Color::Rgb(0xFFB765),
                    kYellow = Color::Rgb(0xFFDC66);
    static constexpr std::array kSkies{kTeal,   kCoral, kBlue,  kViolet, kGreen, kCoral,  kBlue,   kTeal,
                                       kViolet, kBlue,  kGreen, kPink,   kBlue,  kOrange, kYellow, kBlue};
    return kSkies[static_cast<std::size_t>(captainId - 1) % kSkies.size()];
  }
  static constexpr Color UnknownSky = Color::Rgb(0x5F8FD8);
};

}  // namespace varnholt
