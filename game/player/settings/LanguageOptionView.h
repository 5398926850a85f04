#pragma once
#include <string>

#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"

namespace varnholt {

// One language to choose. The one that is spoken can't be chosen again.
class LanguageOptionView final : public View {
 public:
  LanguageOptionView(const ViewLoader& loader, Node& parent, const std::string& language)
      : View(loader, "LanguageOptionView", parent), _button(Part<ReactiveButton>("Choose")) {
    Part<Text>("Choose/Name").SetText(language);
    Part<Text>("Chosen/Name").SetText(language);
  }
  void SetSelected(bool selected) {
    Part("Choose").SetVisible(!selected);
    Part("Chosen").SetVisible(selected);
  }
  const IReadOnlyButton& Choose() const { return _button; }

 private:
  ReactiveButton& _button;
};

}  // namespace varnholt
