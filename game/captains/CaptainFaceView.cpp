#include "game/captains/CaptainFaceView.h"

#include "engine/render/ISprites.h"

namespace varnholt {
namespace {

constexpr Color kTeal = Color::Rgb(0x7FE2D6), kCoral = Color::Rgb(0xFF9F8A), kBlue = Color::Rgb(0x84BEFF),
                kViolet = Color::Rgb(0xC0A6FA), kGreen = Color::Rgb(0xA2E285), kPink = Color::Rgb(0xFFA6C4),
                kOrange = Color::Rgb(0xFFB765), kYellow = Color::Rgb(0xFFDC66);
// Behind each captain, from the first one on.
constexpr std::array kSkies{kTeal,   kCoral, kBlue,  kViolet, kGreen, kCoral,  kBlue,   kTeal,
                            kViolet, kBlue,  kGreen, kPink,   kBlue,  kOrange, kYellow, kBlue};

}  // namespace

void CaptainFaceView::Show(std::int32_t captainId) {
  Part<Picture>("Captain").Show(_sprites.Find("captain_" + std::to_string(captainId) + "_small"));
  Part<Picture>("Tile/Ground").SetColor(kSkies[static_cast<std::size_t>(captainId - 1) % kSkies.size()]);
}

}  // namespace varnholt
