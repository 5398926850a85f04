#pragma once
#include <string>

#include "engine/scene/Stage.h"
#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"

namespace varnholt {

// What stays on the screen whatever the player looks at.
class HudView final : public View {
 public:
  HudView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : View(loader, "HudView", stage.AddCanvas(life, "Hud", SortingLayer::HudOverlay).Root()),
        _amount(Part<Text>("Cash/Amount")),
        _logbook(Part<ReactiveButton>("LogbookButton")),
        _settings(Part<ReactiveButton>("SettingsButton")) {}
  void SetCash(const std::string& amount) { _amount.SetText(amount); }
  Node& Counter() const { return Part("Cash"); }
  const IReadOnlyButton& Logbook() const { return _logbook; }
  const IReadOnlyButton& Settings() const { return _settings; }

 private:
  Text& _amount;
  ReactiveButton &_logbook, &_settings;
};

}  // namespace varnholt
