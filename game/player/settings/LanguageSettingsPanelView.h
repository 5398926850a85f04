#pragma once
#include <memory>
#include <string>
#include <vector>

#include "game/player/settings/LanguageOptionView.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// All languages of the game, each by its own name.
class LanguageSettingsPanelView final : public PanelView {
 public:
  LanguageSettingsPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "LanguageSettingsPanelView"), _loader(loader) {}
  AroundPanel Around() const override { return {HudState(), BottomHudState()}; }
  LanguageOptionView& AddOption(const std::string& language) {
    return *_options.emplace_back(std::make_unique<LanguageOptionView>(_loader, Part("Content"), language));
  }

 private:
  const ViewLoader& _loader;
  std::vector<std::unique_ptr<LanguageOptionView>> _options;
};

}  // namespace varnholt
