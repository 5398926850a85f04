#include "game/hud/HudModel.h"
#include "tests/engine/ui/Screen.h"

namespace varnholt {
namespace {

class HudModelTest : public Screen {
 protected:
  PanelView& Panel(const std::string& name) {
    Write("views/" + name + ".xml", R"(<View><Node name="PanelRoot"/></View>)");
    return *_open.emplace_back(std::make_unique<PanelView>(_life, _engine.stage, _loader, name));
  }

  Disposer _life;
  ViewLoader _loader{Write("views/empty.xml", "<View/>").parent_path(), _toolkit};
  PanelManagementService _panels{_life};
  HudModel _hud{_life, _panels};
  std::vector<std::unique_ptr<PanelView>> _open;
};

TEST_F(HudModelTest, TheTopMostPanelRulesWhatLiesAroundIt) {
  using enum HudStateItem;
  using enum BottomHudContext;
  struct Case {
    const char* panel;
    HudStateItem cash;
    bool settings;
    BottomHudContext context;
    bool hidden;
  };
  const auto expect = [this](const Case& c) {
    EXPECT_EQ(_hud.HudState().Value(), (HudState{c.cash, c.settings})) << c.panel;
    EXPECT_EQ(_hud.BottomHud().Value(), (BottomHudState{c.context, c.hidden})) << c.panel;
  };
  constexpr Case kNone{"none", HudOverlay, true, Island, false};
  expect(kNone);
  for (const Case& c : {Case{"SettingsPanelView", HudOverlay, true, Island, false},
                        {"ShipyardPanelView", HudOverlay, true, Shipyard, false},
                        {"ShopPanelView", HudOverlay, true, Shop, false},
                        {"AdBoostPanelView", HudUnderlay, true, AdBoost, false},
                        {"DailyRewardsPanelView", HudUnderlay, true, Island, false},
                        {"PreBattlePanelView", Hidden, false, Battles, false},
                        {"IdleCashPanelView", HudOverlay, true, Island, true},
                        {"ShipPanelView", HudOverlay, true, Island, false}}) {
    _panels.OpenPanel(Panel(c.panel), false);
    expect(c);
    PanelView& question = Panel("ConfirmationView");
    _panels.OpenPanel(question, false);
    expect(c);  // a question changes nothing
    _panels.ClosePanel(question);
    expect(c);
    _panels.CloseAllPanels();
    expect(kNone);
  }
  // Over the shipyard a ship's panel leaves the way as it is.
  _panels.OpenPanel(Panel("ShipyardPanelView"), false);
  _panels.OpenPanel(Panel("ShipPanelView"), false);
  expect({"ship over shipyard", HudOverlay, true, Shipyard, false});
  _panels.CloseAllPanels();
  // What lay over a ship's panel leaves no trace once it is closed.
  _panels.OpenPanel(Panel("ShipPanelView"), false);
  for (const char* above : {"ShipyardPanelView", "IdleCashPanelView"}) {
    PanelView& panel = Panel(above);
    _panels.OpenPanel(panel, false);
    _panels.ClosePanel(panel);
    expect({above, HudOverlay, true, Island, false});
  }
}

}  // namespace
}  // namespace varnholt
