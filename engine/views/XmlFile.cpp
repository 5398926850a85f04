#include "engine/views/XmlFile.h"

#include <algorithm>
#include <charconv>
#include <stdexcept>

#include "engine/storage/Files.h"

namespace varnholt {
namespace {

const char* ReadFloat(const char* from, const char* end, float& value) {
  while (from != end && *from == ' ') ++from;
  const auto [stop, error] = std::from_chars(from, end, value);
  return error == std::errc() ? stop : nullptr;
}

}  // namespace

XmlFile::XmlFile(const std::filesystem::path& file)
    : _name(file.parent_path().filename().string() + "/" + file.filename().string()), _text(ReadFile(file)) {
  const auto result = _document.load_buffer(_text.data(), _text.size());
  if (!result) FailAt(result.offset, result.description());
}

void XmlFile::FailAt(std::ptrdiff_t byte, const std::string& what) const {
  const auto line = 1 + std::count(_text.begin(), _text.begin() + std::max<std::ptrdiff_t>(0, byte), '\n');
  throw std::runtime_error(_name + ", line " + std::to_string(line) + ": " + what);
}

void XmlFile::Fail(const pugi::xml_node& node, const std::string& what) const {
  FailAt(node.offset_debug(), what);
}

float XmlFile::Number(const pugi::xml_node& node, const char* name, float otherwise) const {
  const pugi::xml_attribute attribute = node.attribute(name);
  if (!attribute) return otherwise;
  const std::string_view text = attribute.value();
  float value = 0;
  if (ReadFloat(text.data(), text.data() + text.size(), value) != text.data() + text.size())
    Fail(node, std::string(name) + " should be a number, not \"" + std::string(text) + "\"");
  return value;
}

Vec2 XmlFile::Pair(const pugi::xml_node& node, const char* name, Vec2 otherwise) const {
  const pugi::xml_attribute attribute = node.attribute(name);
  if (!attribute) return otherwise;
  const std::string_view text = attribute.value();
  const char* end = text.data() + text.size();
  Vec2 value;
  const char* next = ReadFloat(text.data(), end, value.x);
  if (next == end) return {value.x, value.x};  // one number stands for both
  if (!next || ReadFloat(next, end, value.y) != end)
    Fail(node, std::string(name) + " should be one or two numbers, not \"" + std::string(text) + "\"");
  return value;
}

}  // namespace varnholt
