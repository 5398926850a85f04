#include "engine/storage/AddressOpener.h"

#include <algorithm>
#include <iterator>
#include <string_view>

#include "engine/storage/StartProgram.h"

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
  return StartProgram(std::move(words));
}

}  // namespace varnholt
