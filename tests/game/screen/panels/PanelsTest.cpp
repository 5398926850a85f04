#include <map>

#include "base/container/Context.h"
#include "game/screen/panels/PanelController.h"
#include "game/screen/panels/PanelQueue.h"
#include "game/screen/panels/PanelsInstaller.h"
#include "tests/engine/ui/Screen.h"

namespace varnholt {
namespace {

using enum PanelOpenStrategy;

// Notes lie on what is open already, a letter takes the place of the top-most panel, a map wants the table
// for itself, and fireworks go up over everything.
enum Kind : char { Paper = 'P', Note = 'N', Letter = 'L', Map = 'M', Fireworks = 'F' };

template <Kind K>
struct Panel final : PanelView {
  Panel(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "Panel",
                  stage.AddCanvas(life, {K}, K == Fireworks ? SortingLayer::Overlay : SortingLayer::Panels)) {
  }
  AroundPanel Around() const override { return {}; }
  bool HoldsQueueBack() const override { return K == Fireworks; }
};

template <Kind K>
struct Controller final : PanelController<Panel<K>> {
  Controller(IDisposer& life, const Lazy<Panel<K>>& view, const PanelFramework& framework)
      : PanelController<Panel<K>>(life, view, framework,
                                  K == Letter ? ReplaceTopMostPanel
                                  : K == Map  ? OpenAndCloseAllOthers
                                              : OpenOnTop) {}
  void Show(IDisposer& open) override {
    News.Subscribe(open, [this] { ++Heard; });
  }
  const Subject<Unit> News;
  int Heard = 0;
};

class PanelsTest : public Screen {
 protected:
  PanelsTest() {
    _game.Instance<Stage>(_engine.stage);
    _game.Instance<Scheduler>(_engine.scheduler);
    _game.Instance<ViewLoader>(_loader);
    InstallPanels(_game);
    Install<Paper, Note, Letter, Map, Fireworks>();
    _game.Start();
    Panels().PanelOpened().Subscribe(_life, [this](const auto& panel) { _heard += {'+', _kinds.at(panel)}; });
    Panels().PanelClosed().Subscribe(_life, [this](const auto& panel) { _heard += {'-', _kinds.at(panel)}; });
  }
  template <Kind... K>
  void Install() {
    (_game.Single<Panel<K>>(), ...);
    (_game.Single<Controller<K>>(), ...);
    (_kinds.emplace(typeid(Panel<K>), K), ...);
  }
  PanelManagementService& Panels() { return _game.Get<PanelManagementService>(); }
  template <Kind... K>
  void Open() {
    (_game.Get<OpenPanelService>().OpenPanel<Panel<K>>(), ...);
  }
  template <Kind K>
  void Close() {
    _game.Get<ClosePanelService>().ClosePanel<Panel<K>>();
  }
  // What was opened and closed since the last time.
  std::string Heard() { return std::exchange(_heard, ""); }

  ViewLoader _loader{
      Write("views/Panel.xml",
            R"(<View stretch="both"><Picture name="Shade" sprite="wood" stretch="both" alpha="0.6"/>
               <Node name="PanelRoot" size="900 900"/></View>)")
          .parent_path(),
      _toolkit};
  std::map<std::type_index, char> _kinds;
  std::string _heard;
  Disposer _life;
  Context _game{"Game"};
};

TEST_F(PanelsTest, EachOpensInItsOwnWay) {
  Open<Paper, Note, Note>();
  EXPECT_EQ(Heard(), "+P+N") << "what is open stays as it is";
  Open<Letter>();
  EXPECT_EQ(Heard(), "-N+L");
  Open<Map>();
  EXPECT_EQ(Heard(), "-L-P+M");
  Close<Paper>();
  EXPECT_EQ(Heard(), "") << "it was closed already";
  Open<Paper, Note>();
  Close<Paper>();
  EXPECT_EQ(Heard(), "+P+N-N-P") << "with all that lies on it";
  EXPECT_TRUE(Panels().AnyPanelsOpen().Value());
  Open<Paper, Note, Paper>();
  EXPECT_EQ(Heard(), "+P+N-N") << "who asks for it again wants to see it";
  Panels().CloseAllPanels();
  EXPECT_EQ(Heard(), "-P-M");
  EXPECT_FALSE(Panels().AnyPanelsOpen().Value());
}

TEST_F(PanelsTest, WhatBeganWithItFallsSilentWhenItCloses) {
  auto& paper = _game.Get<Controller<Paper>>();
  paper.News.OnNext();
  EXPECT_EQ(paper.Heard, 0);
  Open<Paper, Paper, Note>();
  paper.News.OnNext();
  EXPECT_EQ(paper.Heard, 1) << "once, however often it was asked for";
  Panels().CloseAllPanels();
  paper.News.OnNext();
  EXPECT_EQ(paper.Heard, 1);
  Open<Paper>();
  paper.News.OnNext();
  EXPECT_EQ(paper.Heard, 2);
}

TEST_F(PanelsTest, LiesOverWhatWasThereBefore) {
  const auto at = [this](char kind) {
    const auto& canvases = _engine.stage.Canvases();
    return std::ranges::find(canvases, std::string{kind}, [](Canvas* c) { return c->Root().Name(); }) -
           canvases.begin();
  };
  Open<Note, Paper>();
  EXPECT_GT(at(Paper), at(Note));
  Panels().CloseAllPanels();
  Open<Fireworks, Note>();
  EXPECT_GT(at(Note), at(Fireworks)) << "or nobody would see it";
  Panels().CloseAllPanels();
  Open<Note, Fireworks>();
  EXPECT_GT(at(Fireworks), at(Note));
}

TEST_F(PanelsTest, PopsOutOfTheDarkAndBack) {
  Open<Paper>();
  Node &panel = *_engine.stage.Find("PanelRoot"), &shade = *_engine.stage.Find("Shade");
  EXPECT_EQ(shade.Alpha(), 0);
  Frames(10);
  EXPECT_GT(shade.Alpha(), 0);
  EXPECT_LT(shade.Alpha(), 0.6f);
  for (int frame = 0; frame < 10; ++frame, Frames(1)) EXPECT_LE(panel.Scale().x * 900, Stage::kReference.x);
  EXPECT_FLOAT_EQ(panel.Scale().x, 1);
  EXPECT_FLOAT_EQ(shade.Alpha(), 0.6f);
  Close<Paper>();
  Frames(3);
  Open<Paper>();
  Frames(30);
  EXPECT_TRUE(panel.VisibleInTree()) << "opened again while it was closing";
  Close<Paper>();
  Frames(8);
  EXPECT_FALSE(panel.VisibleInTree());
}

TEST_F(PanelsTest, WhatOpensByItselfWaitsForItsTurn) {
  auto& queue = _game.Get<PanelQueue>();
  queue.Add([this] { Open<Fireworks>(); });
  queue.Add([] {});  // it turned out to have nothing to show
  queue.Add([this] { Open<Note>(); });
  Frames(60);
  EXPECT_EQ(Heard(), "+F");
  Open<Paper>();
  Panels().CloseAllPanels();
  EXPECT_EQ(Heard(), "+P-P-F");
  Frames(10);
  EXPECT_EQ(Heard(), "") << "the screen is free for a moment";
  Frames(20);
  EXPECT_EQ(Heard(), "+N");
  queue.Add([this] { Open<Letter>(); });
  EXPECT_EQ(Heard(), "-N+L") << "a note holds nobody back";
}

}  // namespace
}  // namespace varnholt
