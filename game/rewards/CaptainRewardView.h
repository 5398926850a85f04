#pragma once
#include <string>

#include "engine/render/ISprites.h"
#include "engine/scene/Picture.h"
#include "engine/text/Text.h"
#include "engine/views/ViewPart.h"
#include "game/rewards/CaptainRewardOverlayDto.h"

namespace varnholt {

// A captain in the tavern's door.
class CaptainRewardView : public ViewPart {
 public:
  CaptainRewardView(Node& stage, const ISprites& sprites) : ViewPart(stage), _sprites(sprites) {}

  void Show(const CaptainRewardCard& captain) {
    const std::string large = "large_" + captain.Portrait;
    Part<Picture>("Portrait").Show(_sprites.Find(_sprites.Has(large) ? large : captain.Portrait));
    Part<Text>("CaptainName").SetText(captain.CaptainName);
    Part("Talent").SetVisible(!captain.AbilityIcon.empty());
    if (captain.AbilityIcon.empty()) return;
    Part<Picture>("AbilityIcon").Show(_sprites.Find(captain.AbilityIcon));
    Part<Picture>("AbilityBackground").SetColor(captain.AbilityBackgroundColor);
    Part<Picture>("AbilityGlow").SetColor(captain.AbilityBackgroundGlowColor);
  }
  void SetCaptainAbilityDescription(const std::string& text) {
    Part<Text>("AbilityDescription").SetText(text);
  }

 private:
  const ISprites& _sprites;
};

}  // namespace varnholt
