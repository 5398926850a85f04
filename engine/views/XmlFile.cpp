#include "engine/views/XmlFile.h"

#include <algorithm>
#include <stdexcept>

#include "engine/storage/Files.h"

namespace varnholt {

XmlFile::XmlFile(const std::filesystem::path& file)
    : _name(file.parent_path().filename().string() + "/" + file.filename().string()), _text(ReadFile(file)) {
  // Left to guess, it may take a broken file for UTF-16, and its places then lie beyond the text.
  const auto result =
      _document.load_buffer(_text.data(), _text.size(), pugi::parse_default, pugi::encoding_utf8);
  if (!result) FailAt(result.offset, result.description());
}

void XmlFile::FailAt(std::ptrdiff_t byte, const std::string& what) const {
  const auto line = 1 + std::count(_text.begin(), _text.begin() + std::max<std::ptrdiff_t>(0, byte), '\n');
  throw std::runtime_error(_name + ", line " + std::to_string(line) + ": " + what);
}

void XmlFile::Fail(const pugi::xml_node& node, const std::string& what) const {
  FailAt(node.offset_debug(), what);
}

}  // namespace varnholt
