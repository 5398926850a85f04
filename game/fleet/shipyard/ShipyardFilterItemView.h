/*
 * Wraps a tab whose scene node holds two looks, active and inactive, and shows one of them at a
 * time.
 */
#pragma once
#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/ViewPart.h"

namespace varnholt {

// A tab, in the shipyard and in other panels.
class ShipyardFilterItemView final : public ViewPart {
 public:
  using ViewPart::ViewPart;
  const IReadOnlyButton& Button() const { return *Root().Get<ReactiveButton>(); }
  void SetText(const std::string& text) {
    // Both looks get the text, so SetActive can swap them later without setting it again.
    for (const char* part : {"ActiveText", "InactiveText"}) Part<Text>(part).SetText(text);
  }
  void SetActive(bool active) {
    for (const char* part : {"Active", "ActiveText"}) Part(part).SetVisible(active);
    for (const char* part : {"Inactive", "InactiveText"}) Part(part).SetVisible(!active);
  }
  void SetNotificationVisible(bool visible) {
    Part("Notification").SetVisible(visible);
    Part<Text>("Notification/Mark").SetText("!");
  }
};

}  // namespace varnholt
