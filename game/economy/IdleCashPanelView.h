#pragma once
#include <string>

#include "engine/text/Text.h"
#include "game/panels/PanelView.h"

namespace varnholt {

// What the ships have earned while the player was away.
class IdleCashPanelView final : public PanelView {
 public:
  IdleCashPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "IdleCashPanelView") {}
  void SetCash(const std::string& text) { Part<Text>("Cash").SetText(text); }
  void SetTime(const std::string& text) { Part<Text>("Time").SetText(text); }
  const IReadOnlyButton& Collect() const { return Part<ReactiveButton>("CollectButton"); }
};

}  // namespace varnholt
