#include <cstdlib>
#include <ctime>
#include <exception>
#include <fstream>
#include <iostream>
#include <optional>

#include "app/Device.h"
#include "app/Options.h"
#include "app/PlayScript.h"
#include "app/Window.h"
#include "base/logging/LogConsole.h"
#include "engine/storage/DataFolder.h"
#include "game/Game.h"

#ifdef __GLIBC__
#include <malloc.h>
#endif

namespace varnholt {
namespace {

int Play(const std::vector<std::string>& arguments) {
  const Options options = Options::Read(arguments);
  if (options.help) {
    std::cout << Options::Help();
    return 0;
  }
  if (!options.zone.empty()) {
    setenv("TZ", options.zone.c_str(), 1);
    tzset();
  }
  CallbackScope::onError = [](std::exception_ptr error) {
    LogConsole::WriteError("An error in the game", error);
  };
  std::ifstream file;
  if (!options.script.empty() && options.script != "-") {
    file.open(options.script);
    if (!file) throw std::runtime_error("The script " + options.script + " can't be read");
  }

  std::optional<Display> display;
  if (!options.headless) display.emplace();
  const DataFolder data(options.data);
  const Assets assets;
  const Atlas atlas(assets.Folder("art"));
  const auto sounds = assets.Has("sound") ? assets.Folder("sound") : std::filesystem::path();
  Device device(options, atlas, sounds, [&](Engine& engine, Hardware& hardware) {
    return std::make_unique<Game>(engine, hardware, assets, atlas);
  });
  std::optional<Window> window;
  if (display) window.emplace(*display, device, options);
  if (!options.script.empty()) {
    PlayScript script(device, std::cout);
    if (window) script.ShowEachFrame([&](double seconds) { window->Frame(seconds); });
    if (!script.Play(options.script == "-" ? std::cin : file)) return 1;
  }
  // After its script, a window is the player's.
  while (window && window->Frame()) {
  }
  return 0;
}

}  // namespace
}  // namespace varnholt

int main(int count, char** arguments) {
#ifdef __GLIBC__
  mallopt(M_MMAP_THRESHOLD, 256 * 1024);  // pictures that were read give their memory back at once
#endif
  try {
    return varnholt::Play({arguments + 1, arguments + count});
  } catch (const std::exception& error) {
    std::cerr << error.what() << '\n';
    return 1;
  }
}
