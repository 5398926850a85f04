#pragma once
#include "engine/text/Text.h"
#include "game/player/privacy/PromptView.h"

namespace varnholt {

// A switch for each service that uses data. The rows are named by the services' ids.
class ConsentServicesView final : public PromptView {
 public:
  ConsentServicesView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PromptView(life, stage, loader, "ConsentServicesView") {}
  const IReadOnlyButton& SaveButton() const { return Part<ReactiveButton>("SaveButton"); }
  const IReadOnlyButton& AllowedButton(const std::string& service) const {
    return Part<ReactiveButton>(service + "/Allowed");
  }
  void SetAllowed(const std::string& service, bool allowed, const std::string& word) {
    Part(service + "/Allowed/On").SetVisible(allowed);
    Part(service + "/Allowed/Off").SetVisible(!allowed);
    Part<Text>(service + "/Allowed/State").SetText(word);
  }
};

}  // namespace varnholt
