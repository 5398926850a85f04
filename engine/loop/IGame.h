#pragma once
#include <stdexcept>
#include <string>
#include <vector>

namespace varnholt {

struct PixelPage;

// One run of a game, as the device sees it: made at its start, destroyed at its end.
class IGame {
 public:
  virtual ~IGame() = default;

  // Letters are drawn for the screen that shows them.
  virtual void DrawFor(float /*pixelsPerUnit*/) {}
  virtual std::vector<const PixelPage*> PaintedPages() const { return {}; }

  // The player's island is on its way to the cloud: who quits the game waits a moment for that.
  virtual bool IsUploading() { return false; }

  // What play scripts ask for. They throw, saying why, when there is no such thing.
  virtual std::string SavegameValue(const std::string& path) = 0;  // such as /Data/CashSavegame/Amount
  virtual void ShowAlone(const std::string& view) = 0;             // with sample content
  // What happened since the last time, an event a line.
  virtual std::vector<std::string> TakeDiary() { return {}; }
  // Changes or does what only testers can. Without a value it tells the one that is.
  virtual std::string Cheat(const std::string& /*option*/, const std::string& /*value*/) {
    throw std::logic_error("this game knows no cheats");
  }
};

}  // namespace varnholt
