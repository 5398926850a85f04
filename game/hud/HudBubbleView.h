#pragma once
#include <string>

#include "engine/render/ISprites.h"
#include "engine/scene/Picture.h"
#include "engine/text/Text.h"
#include "engine/ui/FitInto.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"
#include "game/videos/ads/RewardedVideo.h"

namespace varnholt {

// A round picture over the island, with a word below and a dot at its corner where there is something to say.
class HudBubbleView final : public View {
 public:
  HudBubbleView(const ViewLoader& loader, Node& parent)
      : View(loader, "HudBubble", parent), _sprites(loader.Tools().sprites) {}

  const IReadOnlyButton& Button() const { return *Root().Get<ReactiveButton>(); }
  void SetDisc(const std::string& sprite) { Part<Picture>("Disc").Show(_sprites.Find(sprite)); }
  void SetIcon(const std::string& sprite) {
    constexpr float kRoom = 100;
    FitInto(Part<Picture>("Icon"), _sprites.Find(sprite), kRoom);
  }
  void SetText(const std::string& text) { Write("Timer", text); }
  void SetNotification(const std::string& text) { Write("Notification", text); }
  void SetForVideo(bool forVideo) { Part("ForVideo").SetVisible(forVideo); }
  void SetVideo(RewardedVideoState state) {  // a wheel turns until the next one is there
    Part("Video").SetVisible(state == RewardedVideoState::Ready);
    Part("Refreshing").SetVisible(state == RewardedVideoState::Refreshing);
  }
  void SetShining(bool shining) { Part("RotundaFx").SetVisible(shining); }

 private:
  void Write(const std::string& part, const std::string& text) {
    Part(part).SetVisible(!text.empty());
    Part<Text>(part + "/Text").SetText(text);
  }
  const ISprites& _sprites;
};

}  // namespace varnholt
