#pragma once
#include <deque>
#include <string>

#include "base/logging/LogCalls.h"

namespace varnholt {

// What the game told a vendor's stand-in, newest last: tests and the testers' console read it. No key and no
// password gets here.
class SdkCalls {
 public:
  // Add("AnonymizeUser", true) reads: AnonymizeUser True
  template <class... V>
  void Add(std::string call, const V&... values) {
    ((call += ' ' + LogText(values)), ...);
    _lines.push_back(std::move(call));
    if (_lines.size() > kKept) _lines.pop_front();
  }
  const std::deque<std::string>& Lines() const { return _lines; }
  std::string Last(std::size_t count) const {
    std::string text;
    for (std::size_t i = _lines.size() - std::min(count, _lines.size()); i < _lines.size(); ++i)
      text += (text.empty() ? "" : "\n") + _lines[i];
    return text;
  }

 private:
  static constexpr std::size_t kKept = 100;
  std::deque<std::string> _lines;
};

}  // namespace varnholt
