#pragma once
#include "engine/scene/Node.h"
#include "engine/ui/ReactiveButton.h"

namespace varnholt {

// One tab of the shipyard.
class ShipyardFilterItemView {
 public:
  explicit ShipyardFilterItemView(Node& tab) : _tab(tab) {}
  const IReadOnlyButton& Button() const { return *_tab.Get<ReactiveButton>(); }
  void SetVisible(bool visible) { _tab.SetVisible(visible); }
  void SetActive(bool active) {
    for (const char* part : {"Active", "ActiveText"}) _tab.Find(part)->SetVisible(active);
    for (const char* part : {"Inactive", "InactiveText"}) _tab.Find(part)->SetVisible(!active);
  }
  void SetNotificationVisible(bool visible) { _tab.Find("Notification")->SetVisible(visible); }

 private:
  Node& _tab;
};

}  // namespace varnholt
