#pragma once
#include <memory>
#include <vector>

#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "game/cheats/ToolView.h"

namespace varnholt {

// Options that belong together. A tap on the title folds them away.
class ToolGroupView final : public View {
 public:
  ToolGroupView(const ViewLoader& loader, Node& parent, const std::string& title, bool& folded)
      : View(loader, "ToolGroup", parent), _loader(loader) {
    Part<Text>("Title").SetText(title);
    Fold(folded);
    Part<ReactiveButton>("Fold").OnClickAsObservable().Subscribe(Root().Life(),
                                                                 [this, &folded] { Fold(folded = !folded); });
  }

  ToolView& Add(const CheatOption& option) {
    // Keys stand side by side.
    if (option.kind != CheatOption::Kind::Key)
      _keys = nullptr;
    else if (!_keys)
      _keys = &_loader.Load("ToolKeys", Part("Options"));
    return *_tools.emplace_back(
        std::make_unique<ToolView>(_loader, _keys ? *_keys : Part("Options"), option));
  }

 private:
  void Fold(bool folded) {
    Part("Options").SetVisible(!folded);
    Part<Text>("Sign").SetText(folded ? "+" : "−");
  }

  const ViewLoader& _loader;
  Node* _keys = nullptr;
  std::vector<std::unique_ptr<ToolView>> _tools;
};

}  // namespace varnholt
