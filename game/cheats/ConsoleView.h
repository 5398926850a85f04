#pragma once
#include <map>
#include <string>

#include "engine/scene/Stage.h"
#include "game/cheats/ToolGroupView.h"

namespace varnholt {

// The testers' console: it leaves only the counters in sight.
class ConsoleView final : public View {
 public:
  ConsoleView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : View(loader, "ConsoleView", stage.AddCanvas(life, "Console", SortingLayer::Overlay, 1000).Root()),
        _loader(loader) {
    Part("Content").DestroyChildren();  // samples, for whoever looks at the layout alone
  }

  // To the group of its category, which comes with its first option.
  ToolView& Add(const CheatOption& option) {
    auto& group = _groups[option.category];
    if (!group)
      group = std::make_unique<ToolGroupView>(_loader, Part("Content"), option.category,
                                              _folded[option.category]);
    return group->Add(option);
  }
  void Clear() { _groups.clear(); }
  const IReadOnlyButton& Close() const { return Part<ReactiveButton>("CloseButton"); }

 private:
  const ViewLoader& _loader;
  std::map<std::string, bool> _folded;  // remembered while the groups are gone
  std::map<std::string, std::unique_ptr<ToolGroupView>> _groups;
};

}  // namespace varnholt
