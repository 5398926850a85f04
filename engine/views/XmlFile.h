#pragma once
#include <filesystem>
#include <pugixml.hpp>
#include <string>

#include "engine/math/Vec2.h"

namespace varnholt {

// A layout file whose mistakes are named with their line.
class XmlFile {
 public:
  explicit XmlFile(const std::filesystem::path& file);
  pugi::xml_node Root() const { return _document.document_element(); }
  [[noreturn]] void Fail(const pugi::xml_node& node, const std::string& what) const;

  // Attributes of a node. What is there must be readable; what is not keeps the value given.
  float Number(const pugi::xml_node& node, const char* name, float otherwise) const;
  Vec2 Pair(const pugi::xml_node& node, const char* name, Vec2 otherwise) const;

 private:
  [[noreturn]] void FailAt(std::ptrdiff_t byte, const std::string& what) const;
  std::string _name, _text;
  pugi::xml_document _document;
};

}  // namespace varnholt
