#pragma once
#include <string>

#include "engine/scene/Node.h"
#include "engine/text/Text.h"

namespace varnholt {

// A counter at the top of the screen.
class ResourcesHudView {
 public:
  explicit ResourcesHudView(Node& root)
      : _root(root),
        _amount(*root.Find("Amount")->Get<Text>()),
        _multiplier(*root.Find("Multiplier")),
        _multiplierText(*_multiplier.Find("Text")->Get<Text>()) {}
  void SetCashText(const std::string& amount) { _amount.SetText(amount); }
  void SetMultiplier(double factor, const std::string& text) {
    _multiplier.SetVisible(factor > 1);
    _multiplierText.SetText(text);
  }
  void SetVisible(bool visible) { _root.SetVisible(visible); }
  Node& Root() const { return _root; }
  Node& Icon() const { return *_root.Find("Icon"); }

 private:
  Node& _root;
  Text& _amount;
  Node& _multiplier;
  Text& _multiplierText;
};

}  // namespace varnholt
