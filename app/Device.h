#pragma once
#include <filesystem>
#include <memory>
#include <optional>

#include "app/Options.h"
#include "engine/loop/Engine.h"
#include "engine/render/Atlas.h"
#include "engine/render/Renderer.h"
#include "engine/storage/Assets.h"
#include "game/Game.h"

namespace varnholt {

// The phone that the game runs on: it has a clock and a screen, and can be switched off.
class Device {
 public:
  explicit Device(const Options& options);
  ~Device();

  void Frame(double seconds);
  void Restart();  // the game ends and begins again on the same data
  void Kill();     // the same without a farewell, as in a crash

  DateTime Now() const { return _simulated ? *_simulated : DateTime::Now(); }
  void SetClock(DateTime now) { _simulated = now; }
  void LetClockPass(TimeSpan time) { _simulated = Now() + time; }

  Engine& Running() { return *_engine; }
  Game& Playing() { return *_game; }
  const Atlas& Pictures() const { return _atlas; }
  // Draws the screen as it is now, without a window.
  void SavePicture(const std::filesystem::path& file);

 private:
  void Start();

  Options _options;
  Assets _assets;
  Atlas _atlas;
  std::optional<DateTime> _simulated;
  std::unique_ptr<Engine> _engine;
  std::unique_ptr<Game> _game;
};

}  // namespace varnholt
