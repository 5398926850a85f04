#include "base/logging/LogConsole.h"
#include "base/logging/Logger.h"
#include "game/battle/battlegrounds/BattleGroundsInstaller.h"
#include "game/battle/battlegrounds/BattleLocation.h"
#include "game/island/camera/CameraInstaller.h"
#include "game/island/locations/LocationsInstaller.h"
#include "game/island/locations/SceneLocationChanger.h"
#include "game/screen/messages/ConfirmationService.h"
#include "game/screen/panels/PanelQueue.h"
#include "tests/support/PanelsOnScreen.h"

namespace varnholt {
namespace {

struct Hud final : IHudModel {
  using Interfaces = Serves<IHudModel>;
  const IReadOnlyReactiveProperty<bool>& InBattles() const override { return inBattles; }
  void SetInBattles(bool in) override { inBattles.Set(in); }
  ReactiveProperty<bool> inBattles;
};

class SceneLocationTest : public PanelsOnScreen {
 protected:
  SceneLocationTest() {
    _game.Instance<Engine>(_engine);
    _game.Instance<IDispatcher>(_engine.dispatcher);
    _game.Instance<EventSystem>(_engine.events);
    _game.Instance<TutorialSavegame>(_savegame);
    _game.Instance<IHudModel>(_hud);
    _game.Single<TutorialPersistence>();
    _game.Single<Logger>().As<IMVPLogger>();
    _game.Single<ScreenTransitionView>();
    _game.Single<ScreenTransitionService>();
    _game.Single<IslandView>();
    InstallCamera(_game);
    InstallLocations(_game);
    InstallBattleGrounds(_game);
    Start();
  }
  void Go(SceneLocation location) {
    _game.Get<ISceneLocationChanger>().SwitchTo(location);
    Wait(0.5);
  }

  TutorialSavegame _savegame;
  Hud _hud;
};

TEST_F(SceneLocationTest, NothingDisturbsABattle) {
  Go(SceneLocation::BattleGrounds);
  bool isOpen = false;
  _game.Get<PanelQueue>().Add([&] { isOpen = true; });
  Wait(1);
  EXPECT_FALSE(isOpen);
  Go(SceneLocation::PreBattle);
  EXPECT_TRUE(isOpen);
}

TEST_F(SceneLocationTest, WhoClosesWhatHidTheMapIsOnTheIsland) {
  Go(SceneLocation::PreBattle);
  _game.Get<ConfirmationService>().ShowConfirmationPanel("", "", [] {});
  Wait(0.5);
  EXPECT_EQ(_game.Get<ISceneLocationChanger>().Current().Value(), SceneLocation::PreBattle);
  Tap("ConfirmationView/CloseButton");
  Wait(0.1);
  EXPECT_EQ(_game.Get<ISceneLocationChanger>().Current().Value(), SceneLocation::MainIsland);
}

TEST_F(SceneLocationTest, WhoComesBackFindsTheIslandAsItWasLeft) {
  auto& camera = _game.Get<GameCameraModel>();
  camera.SetPositionAndZoom({700, -300}, camera.ZoomFor(0.8f));
  Go(SceneLocation::OpenPreBattle);
  EXPECT_EQ(_game.Get<ISceneLocationChanger>().Current().Value(), SceneLocation::PreBattle);
  for (int fight = 0; fight < 2; ++fight) {
    Go(SceneLocation::BattleGrounds);
    EXPECT_TRUE(_hud.inBattles.Value());
    EXPECT_TRUE(Sees("BattleView"));
    EXPECT_FALSE(Sees("IslandView"));
    EXPECT_EQ(camera.Position(), BattleLocation().CameraCenter());
    _engine.stage.Resize({1080, 2340});  // another kind of phone
    _engine.events.Wheel(3);
    Wait(0.1);
    EXPECT_FLOAT_EQ(camera.InterfaceScale(), BattleLocation().Zoom())
        << "in battle the player doesn't move the camera";
    _engine.stage.Resize(Stage::kReference);
    Go(SceneLocation::PreBattle);
    EXPECT_FALSE(_hud.inBattles.Value());
  }
  Go(SceneLocation::MainIsland);
  EXPECT_FALSE(Sees("BattleView"));
  EXPECT_TRUE(Sees("IslandView"));
  EXPECT_EQ(camera.Position(), (Vec2{700, -300}));
  EXPECT_FLOAT_EQ(camera.InterfaceScale(), 0.8f);
  EXPECT_THROW(Go(static_cast<SceneLocation>(3)), std::out_of_range);
}

}  // namespace
}  // namespace varnholt
