#pragma once
#include <cstdint>
#include <limits>
#include <string>
#include <vector>

#include "base/reactive/Fn.h"

namespace varnholt {

// One thing that testers can look at, change or do. The console and play scripts deal in texts: numbers, and
// "on" and "off".
struct CheatOption {
  enum class Kind : std::int32_t { Number, Switch, Choice, Text, Value, Key };
  struct Range {
    double least = std::numeric_limits<double>::lowest(), most = std::numeric_limits<double>::max();
    double step = 1;
  };

  Kind kind = Kind::Value;
  std::string category;  // options of the same one stand together
  std::string name;      // how play scripts call it
  std::string label;     // empty: the name, in words
  Fn<std::string()> read;
  Fn<void(const std::string& text)> write;  // a key does what it is for, whatever the text
  Range range;
  bool whole = false;  // a number without decimals
  std::vector<std::string> choices;

  std::string Label() const;                // as the console shows it
  void Set(const std::string& text) const;  // throws when it can't be that
  void Step(int steps) const;               // to a larger number or the next choice, or back

  static double NumberOf(const std::string& text);
  static std::string TextOf(double number);
};

}  // namespace varnholt
