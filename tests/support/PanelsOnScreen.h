#pragma once
#include <gtest/gtest.h>

#include "base/container/Context.h"
#include "engine/audio/AudioPlayer.h"
#include "engine/loop/Engine.h"
#include "engine/render/Atlas.h"
#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/Workshop.h"
#include "game/screen/messages/MessagesInstaller.h"
#include "game/screen/panels/PanelManagementService.h"
#include "game/screen/panels/PanelsInstaller.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "tests/support/AnalyticsLogger.h"

namespace varnholt {

// The game's own panels on a screen without an island. Install what is to be tested into _game and call
// Start.
class PanelsOnScreen : public testing::Test {
 protected:
  PanelsOnScreen() {
    _game.Instance<Scheduler>(_engine.scheduler);
    _game.Instance<Stage>(_engine.stage);
    _game.Instance<Tweens>(_engine.tweens);
    _game.Instance<ViewLoader>(_loader);
    _game.Instance<Texts>(_words);
    _game.Instance<IAnalyticsLogger>(_diary);
    _game.Single<LocalizationKeys>();
    InstallPanels(_game);
    InstallMessages(_game);
    InstallMessageViews(_game);
  }
  void Start() {
    _game.Start();
    Wait(0.1);
  }
  void Wait(double seconds) {
    for (int frames = static_cast<int>(seconds * 100 + 0.5); frames > 0; --frames) _engine.Frame(0.01);
  }
  bool Sees(const std::string& name) {
    const Node* node = _engine.stage.Find(name);
    return node && node->VisibleInTree();
  }
  const Node& OnScreen(const std::string& name) {
    if (const Node* node = _engine.stage.Find(name)) return *node;
    throw std::runtime_error("The screen has no " + name);
  }
  std::string Reads(const std::string& name) { return OnScreen(name).Get<Text>()->Shown(); }
  void Tap(const std::string& name) { Tap(OnScreen(name)); }
  void Tap(const Node& node) {
    const Vec2 middle = node.OnCanvas()->ToScreen()(node.ToCanvas()(node.Area().min + node.Size() * 0.5f));
    _engine.events.Down(0, middle);
    _engine.events.Up(0, middle);
    Wait(0.01);
  }

  const Assets _assets;
  const Atlas _atlas{_assets.Folder("art")};
  Engine _engine{[] { return DateTime(); }};
  AudioPlayer _audio;
  Workshop _workshop{_assets, _atlas, _engine, _audio};
  Texts& _words = _workshop.texts;
  ViewLoader& _loader = _workshop.views;
  AnalyticsLogger _diary;
  Context _game{"Game"};
};

}  // namespace varnholt
