#pragma once
#include "engine/text/Text.h"
#include "engine/ui/Slider.h"
#include "engine/ui/TextLinks.h"
#include "engine/ui/Toggle.h"
#include "game/player/privacy/PromptView.h"
#include "packages/dataprivacy/DataPrivacyConfig.h"

namespace varnholt {

// Two layouts ask for the player's age: one has a slider, the other boxes to tick.
class DataPrivacyAgeGatePromptView final : public PromptView {
 public:
  DataPrivacyAgeGatePromptView(IDisposer& life, Stage& stage, const ViewLoader& loader,
                               const DataPrivacyConfig& config)
      : PromptView(life, stage, loader, config.AgeGatePanel) {}

  Slider* AgeSlider() const { return Optional<Slider>("AgeSlider"); }
  Toggle* AboveAgeToggle() const { return Optional<Toggle>("AboveAgeToggle"); }
  Toggle* PrivacyPolicyToggle() const { return Optional<Toggle>("PrivacyPolicyToggle"); }
  const IReadOnlyButton& ConfirmButton() const { return Part<ReactiveButton>("ConfirmButton"); }
  const IReadOnlyButton& DisabledConfirmButton() const {
    return Part<ReactiveButton>("DisabledConfirmButton");
  }

  void SetAgeText(std::int32_t age) { Part<Text>("AgeText").SetText(std::to_string(age)); }
  void SetConfirmAvailability(bool available) {
    Part("ConfirmButton").SetVisible(available);
    Part("DisabledConfirmButton").SetVisible(!available);
  }
  // What the player agrees to. Its links lead to the pages.
  const Observable<std::string>& SetTermsText(const std::string& text) {
    const char* part = AgeSlider() ? "ConfirmingPrivacyPolicyText" : "CertifyTermsAndConditionsText";
    Part<Text>(part).SetText(text);
    return Part<TextLinks>(part).OnLinkAsObservable();
  }

 private:
  template <class T>
  T* Optional(const char* name) const {
    const Node* node = Root().Find(name);
    return node ? node->Get<T>() : nullptr;
  }
};

}  // namespace varnholt
