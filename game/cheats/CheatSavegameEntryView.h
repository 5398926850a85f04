#pragma once
#include <string>

#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"

namespace varnholt {

// One test savegame.
class CheatSavegameEntryView final : public View {
 public:
  CheatSavegameEntryView(const ViewLoader& loader, Node& parent, const std::string& name)
      : View(loader, "CheatSavegameEntryView", parent) {
    Part<Text>("Label").SetText(name);
  }
  const IReadOnlyButton& LoadSavegameButton() const { return Part<ReactiveButton>("LoadSavegameButton"); }
};

}  // namespace varnholt
