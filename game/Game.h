#pragma once
#include <memory>

#include "base/container/Context.h"
#include "engine/loop/Engine.h"
#include "engine/loop/Hardware.h"
#include "engine/loop/IGame.h"
#include "engine/render/Atlas.h"
#include "engine/views/Workshop.h"

namespace varnholt {

class SceneManagementService;

// One run of the game, from its start to its end.
class Game final : public IGame {
 public:
  Game(Engine& engine, Hardware& hardware, const Assets& assets, const Atlas& pictures);
  ~Game() override;

  void DrawFor(float pixelsPerUnit) override;
  std::vector<const PixelPage*> PaintedPages() const override { return {&_workshop.letters.page.Page()}; }
  bool IsUploading() override;
  std::string SavegameValue(const std::string& path) override;
  void ShowAlone(const std::string& view) override;
  std::vector<std::string> TakeDiary() override;
  std::string Cheat(const std::string& option, const std::string& value) override;
  // Restarts the game with this savegame. False when it can't be loaded: then the running one goes on.
  bool ReplaceSavegame(const std::string& text);

  // InstallRoot binds what lives as long as the program, InstallFeatures what is made anew with each
  // savegame. Neither creates anything yet.
  static void InstallFeatures(Context& savegame, Context& game);
  static void InstallRoot(Context& root, Engine& engine, Hardware& hardware, const Assets& assets,
                          ViewLoader& views, Texts& texts,
                          void (*installFeatures)(Context&, Context&) = &InstallFeatures);

 private:
  SceneManagementService& Scenes() { return _root.Get<SceneManagementService>(); }

  Engine& _engine;
  Workshop _workshop;
  std::int32_t _drawnEpoch = -1;
  Context _root{"GameRoot"};
};

}  // namespace varnholt
