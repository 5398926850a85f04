#pragma once
#include <filesystem>
#include <pugixml.hpp>
#include <string>

namespace varnholt {

// A layout file whose mistakes are named with their line.
class XmlFile {
 public:
  explicit XmlFile(const std::filesystem::path& file);
  pugi::xml_node Root() const { return _document.document_element(); }
  const std::string& Name() const { return _name; }
  bool Contains(const std::string& text) const { return _text.find(text) != std::string::npos; }
  [[noreturn]] void Fail(const pugi::xml_node& node, const std::string& what) const;

 private:
  [[noreturn]] void FailAt(std::ptrdiff_t byte, const std::string& what) const;
  std::string _name, _text;
  pugi::xml_document _document;
};

}  // namespace varnholt
