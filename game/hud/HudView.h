#pragma once
#include "engine/scene/Stage.h"
#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"

namespace varnholt {

// The buttons at the top of the screen.
class HudView final : public View {
 public:
  HudView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : View(loader, "HudView", stage.AddCanvas(life, "Hud", SortingLayer::HudUnderlay).Root()),
        _settings(Part<ReactiveButton>("SettingsButton")) {}
  const IReadOnlyButton& Settings() const { return _settings; }
  Node& SettingsPlace() const { return _settings.Owner(); }  // what hangs there comes and goes with the gear
  void SetSettingsNotification(bool visible) {
    Part("Notification").SetVisible(visible);
    Part<Text>("Notification/Text").SetText("!");
  }
  void SetSettingsButtonVisible(bool visible) { _settings.Owner().SetVisible(visible); }

 private:
  ReactiveButton& _settings;
};

}  // namespace varnholt
