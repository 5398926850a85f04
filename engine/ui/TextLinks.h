#pragma once
#include <string>

#include "base/reactive/Subject.h"
#include "engine/input/EventSystem.h"
#include "engine/input/Touchable.h"
#include "engine/scene/Canvas.h"
#include "engine/text/Text.h"
#include "engine/ui/Toolkit.h"

namespace varnholt {

// Tells which link of its node's text was tapped.
class TextLinks final : public Touchable {
 public:
  explicit TextLinks(const Toolkit& tools) : _events(tools.events) {}
  const Observable<std::string>& OnLinkAsObservable() const { return _tapped; }
  void OnPointerClick() override {
    const Affine toScreen = Owner().OnCanvas()->ToScreen() * Owner().ToCanvas();
    const std::string address = Owner().Get<Text>()->LinkAt(toScreen.Inverse()(_events.Now().pointer));
    if (!address.empty()) _tapped.OnNext(address);
  }

 private:
  const EventSystem& _events;
  Subject<std::string> _tapped;
};

}  // namespace varnholt
