#pragma once
#include "engine/text/Text.h"
#include "engine/ui/ScrollView.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// What new versions have brought, a page for each.
class WhatsNewPanelView final : public PanelView {
 public:
  WhatsNewPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "WhatsNewPanelView"), _loader(loader) {}
  AroundPanel Around() const override { return {HudState(), BottomHudState()}; }
  bool HoldsQueueBack() const override { return true; }

  Node& AddPage(const std::string& picture) {
    Node& page = _loader.Load("WhatsNewUpdateMessageView", Part<ScrollView>("Updates").Content());
    _loader.Load(picture, *page.Find("Picture"));
    return page;
  }
  static void SetTexts(const Node& page, const std::string& version, const std::string& header,
                       const std::string& lines) {
    page.Find("Version")->Get<Text>()->SetText(version);
    page.Find("Header")->Get<Text>()->SetText(header);
    page.Find("Lines")->Get<Text>()->SetText(lines);
  }
  void SetScrollButtonsActive(bool active) {
    for (const char* button : {"ScrollLeftButton", "ScrollRightButton"}) Part(button).SetVisible(active);
  }
  void TurnPage(std::ptrdiff_t by) { Part<ScrollView>("Updates").TurnPage(by); }
  const IReadOnlyButton& ScrollLeftButton() const { return Part<ReactiveButton>("ScrollLeftButton"); }
  const IReadOnlyButton& ScrollRightButton() const { return Part<ReactiveButton>("ScrollRightButton"); }
  const IReadOnlyButton& DoneButton() const { return Part<ReactiveButton>("DoneButton"); }

 private:
  const ViewLoader& _loader;
};

}  // namespace varnholt
