#include "engine/storage/AddressOpener.h"

#include <algorithm>
#include <iterator>
#include <string_view>

#include "engine/storage/StartProgram.h"

namespace varnholt {

bool AddressOpener::Open(const std::string& address) {
  // Links come from texts: one that names a file or a program must not start it.
  constexpr std::string_view pages[] = {"https://", "http://", "mailto:"},
                             stores[] = {"market://", "itms-apps://"};
  const auto is = [&address](std::string_view kind) { return address.starts_with(kind); };
  const bool isStore = std::ranges::any_of(stores, is);
  if (!isStore && std::ranges::none_of(pages, is)) return false;
  if (isStore && !_command.empty()) return false;  // only phones have a program for that
  _last = address;
  if (_command.empty()) return true;
  std::vector<std::string> words = _command;
  words.push_back(address);
  return StartProgram(std::move(words));
}

}  // namespace varnholt
