#pragma once
#include <array>

#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/ViewPart.h"
#include "game/videos/ads/RewardedVideo.h"

namespace varnholt {

// A button that pays with a video, over the layout VideoButton: it shows what comes of it, or why there is no
// video.
class VideoButton final : public ViewPart {
 public:
  using ViewPart::ViewPart;

  IButton& Button() const { return *Root().Get<ReactiveButton>(); }
  void SetLabel(const std::string& text) { Part<Text>("Label").SetText(text); }
  void SetForVideo(bool forVideo) {
    Part("States").SetVisible(forVideo);
    Part("Gift").SetVisible(!forVideo);
  }
  void SetState(RewardedVideoState state) {
    constexpr std::array kParts{"Ready", "Refreshing", "Failed", "NoInternet"};
    for (std::size_t i = 0; i < kParts.size(); ++i)
      Part(std::string("States/") + kParts[i]).SetVisible(i == static_cast<std::size_t>(state));
  }
};

}  // namespace varnholt
