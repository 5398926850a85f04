#pragma once
#include <memory>
#include <vector>

#include "game/cheats/CheatSavegameEntryView.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// The test savegames, and one of the tester's own.
class CheatSavegamesView final : public PanelView {
 public:
  CheatSavegamesView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "CheatSavegamesView"), _loader(loader) {
    Part("Content").DestroyChildren();  // samples, for whoever looks at the layout alone
  }
  AroundPanel Around() const override { return {HudState(), BottomHudState()}; }

  CheatSavegameEntryView& Add(const std::string& name) {
    return *_entries.emplace_back(std::make_unique<CheatSavegameEntryView>(_loader, Part("Content"), name));
  }
  const IReadOnlyButton& QuickSaveButton() const { return Part<ReactiveButton>("QuickSaveButton"); }
  const IReadOnlyButton& QuickLoadButton() const { return Part<ReactiveButton>("QuickLoadButton"); }

 private:
  const ViewLoader& _loader;
  std::vector<std::unique_ptr<CheatSavegameEntryView>> _entries;
};

}  // namespace varnholt
