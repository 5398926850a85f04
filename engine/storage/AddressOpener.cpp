#include "engine/storage/AddressOpener.h"

#include <algorithm>
#include <iterator>
#include <spawn.h>
#include <string_view>
#include <sys/wait.h>
#include <thread>

extern char** environ;

namespace varnholt {

bool AddressOpener::Open(const std::string& address) {
  // Links come from texts: one that names a file or a program must not start it.
  constexpr std::string_view allowed[] = {"https://", "http://", "mailto:", "market://", "itms-apps://"};
  if (std::none_of(std::begin(allowed), std::end(allowed),
                   [&](auto kind) { return address.starts_with(kind); }))
    return false;
  _last = address;
  if (_command.empty()) return true;
  std::vector<std::string> words = _command;
  words.push_back(address);
  std::vector<char*> arguments;
  for (std::string& word : words) arguments.push_back(word.data());
  arguments.push_back(nullptr);
  pid_t child = 0;
  if (posix_spawnp(&child, arguments[0], nullptr, nullptr, arguments.data(), environ) != 0) return false;
  std::thread([child] { waitpid(child, nullptr, 0); }).detach();
  return true;
}

}  // namespace varnholt
