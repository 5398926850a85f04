#include <SDL_main.h>
#include <cstdlib>
#include <ctime>
#include <exception>
#include <fcntl.h>
#include <fstream>
#include <iostream>
#include <sys/file.h>

#include "app/Device.h"
#include "app/Options.h"
#include "app/PlayScript.h"
#include "app/Window.h"
#include "base/logging/LogConsole.h"

namespace varnholt {
namespace {

// Two games on one savegame would overwrite each other's progress. The lock goes with the process, however it
// ends.
void TakeDataFolder(const std::filesystem::path& folder) {
  std::filesystem::create_directories(folder);
  const int lock = open((folder / "lock").c_str(), O_CREAT | O_RDWR | O_CLOEXEC, 0600);
  if (lock >= 0 && flock(lock, LOCK_EX | LOCK_NB) != 0)
    throw std::runtime_error("Varnholt is already being played on the data in " + folder.string() + ".");
}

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
  Callback::onError = [](std::exception_ptr error) { LogConsole::WriteError("An error in the game", error); };
  TakeDataFolder(options.data);
  Device device(options);
  if (options.script.empty()) {
    PlayInWindow(device, options);
    return 0;
  }
  std::ifstream file;
  if (options.script != "-") {
    file.open(options.script);
    if (!file) throw std::runtime_error("The script " + options.script + " can't be read.");
  }
  return PlayScript(device, std::cout).Play(options.script == "-" ? std::cin : file) ? 0 : 1;
}

}  // namespace
}  // namespace varnholt

int main(int count, char** arguments) {
  try {
    return varnholt::Play({arguments + 1, arguments + count});
  } catch (const std::exception& error) {
    std::cerr << error.what() << '\n';
    return 1;
  }
}
