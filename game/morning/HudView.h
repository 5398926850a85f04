/*
 * Wraps the HUD's layout: it finds the cash text and the logbook button once, when built, and
 * leaves it to its owner to set the amount and to react to clicks.
 */
#pragma once
#include <string>

#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"

namespace varnholt {

// What stays on the screen whatever the player looks at.
class HudView final : public View {
 public:
  HudView(const ViewLoader& loader, Node& parent)
      : View(loader, "HudView", parent),
        _amount(Part<Text>("Cash/Amount")),
        _log(Part<ReactiveButton>("LogbookButton")) {}
  void SetCash(const std::string& amount) { _amount.SetText(amount); }
  // The parent of the amount's text, so scaling it scales the number too.
  Node& Counter() const { return Part("Cash"); }
  const IReadOnlyButton& Logbook() const { return _log; }

 private:
  Text& _amount;
  ReactiveButton& _log;
};

}  // namespace varnholt
