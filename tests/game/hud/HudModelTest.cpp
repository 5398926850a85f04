#include "game/hud/HudModel.h"
#include "tests/engine/ui/Screen.h"

namespace varnholt {
namespace {

class HudModelTest : public Screen {
 protected:
  class Panel final : public PanelView {
   public:
    Panel(HudModelTest& test, AroundPanel around)
        : PanelView(test._life, test._engine.stage, test._loader, "Panel"), _around(around) {}
    AroundPanel Around() const override { return _around; }

   private:
    AroundPanel _around;
  };
  PanelView& Open(AroundPanel around) {
    PanelView& panel = *_panelViews.emplace_back(std::make_unique<Panel>(*this, around));
    _panels.OpenPanel(panel, false);
    return panel;
  }
  void Expect(const HudState& hud, const BottomHudState& bottom, const char* when) {
    EXPECT_EQ(_hud.HudState().Value(), hud) << when;
    EXPECT_EQ(_hud.BottomHud().Value(), bottom) << when;
  }

  Disposer _life;
  ViewLoader _loader{Write("views/Panel.xml", R"(<View><Node name="PanelRoot"/></View>)").parent_path(),
                     _toolkit};
  PanelManagementService _panels{_life};
  HudModel _hud{_life, _panels};
  std::vector<std::unique_ptr<PanelView>> _panelViews;
};

TEST_F(HudModelTest, TheTopMostPanelRulesWhatLiesAroundIt) {
  constexpr HudState kUsual, kUnder{HudStateItem::HudUnderlay}, kNone{HudStateItem::Hidden, false};
  constexpr BottomHudState kIsland, kShop{BottomHudContext::Shop};
  Expect(kUsual, kIsland, "on the island");
  PanelView& shop = Open({kUnder, kShop});
  Expect(kUnder, kShop, "in the shop");
  PanelView& question = Open({});
  Expect(kUnder, kShop, "a question changes nothing");
  Open({kNone, {}});
  Expect(kNone, kShop, "without counters");
  Open({{}, kNoBottomHud});
  Expect(kNone, kNoBottomHud, "and without a way out");
  _panels.ClosePanel(question);
  Expect(kUnder, kShop, "what lay above leaves no trace");
  _panels.ClosePanel(shop);
  Expect(kUsual, kIsland, "on the island again");
}

}  // namespace
}  // namespace varnholt
