#pragma once
#include <string>
#include <utility>

#include "base/reactive/SerialDisposable.h"
#include "engine/scene/Picture.h"
#include "engine/text/Text.h"
#include "engine/ui/ProgressBar.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/ViewPart.h"
#include "game/fleet/captains/CaptainAbilityType.h"

namespace varnholt {

// A captain's card, made from the layout CaptainCard. Without a captain it lies on its face.
class CaptainPortraitView final : public ViewPart {
 public:
  CaptainPortraitView(Node& card, const Toolkit& tools) : ViewPart(card), _tools(tools) {}

  void SetHasCaptain(bool has) {
    Part("CaptainAssignedGroup").SetVisible(has);
    Part("CaptainUnAssignedGroup").SetVisible(!has);
  }
  void SetCaptain(std::int32_t captainId, const std::string& name, CaptainAbilityType ability);
  // Who has no star yet is a shadow; each star makes the card richer.
  void SetStars(std::int32_t captainId, std::int32_t stars, const std::string& text);
  void SetLevel(const std::string& text) { Part<Text>("Level").SetText(text); }
  void SetCards(const std::string& text) {
    if (Node* const value = Root().Find("CardsValue")) value->Get<Text>()->SetText(text);  // not on all cards
  }
  void SetCardsProgress(float progress) { Part<ProgressBar>("CardsProgress").SetValue(progress); }
  const IReadOnlyButton& PortraitButton() const { return *Root().Get<ReactiveButton>(); }

  // Each pair is before and after. `lastLevel` is the text for the level that is reached in the end. A new
  // level is cheered on the cards after a fight, which are made from the layout CaptainGain.
  void AnimateExperienceGain(std::pair<float, float> progress);
  void AnimateLevelUp(std::pair<std::int32_t, std::int32_t> level, std::pair<float, float> progress,
                      const std::string& lastLevel);
  void StopAnimation() { _animation.Set({}); }

 private:
  void Show(std::string_view part, const std::string& sprite);
  void Cheer();
  void SetCheering(bool cheering);

  const Toolkit& _tools;
  SerialDisposable _animation, _cheer;
};

}  // namespace varnholt
