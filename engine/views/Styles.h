#pragma once
#include <filesystem>
#include <functional>
#include <map>
#include <string>
#include <string_view>

#include "engine/text/TextStyle.h"

namespace varnholt {

// The looks that all views share, each named once in views/styles.xml.
class Styles {
 public:
  explicit Styles(const std::filesystem::path& file);
  const TextStyle* Find(std::string_view name) const;  // null when there is none

 private:
  std::map<std::string, TextStyle, std::less<>> _texts;
};

}  // namespace varnholt
