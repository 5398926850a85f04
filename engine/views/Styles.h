#pragma once
#include <filesystem>
#include <functional>
#include <map>
#include <optional>
#include <string>
#include <string_view>

#include "engine/text/TextStyle.h"
#include "engine/views/Element.h"

namespace varnholt {

// The looks that all views share, each named once in views/styles.xml: of texts, of colours, and of any other
// element, whose attributes then count where a view says nothing else.
class Styles {
 public:
  explicit Styles(const std::filesystem::path& file);
  // Null when there is none.
  const TextStyle* Find(std::string_view name) const;
  const Element* FindLook(std::string_view kind, std::string_view name) const;
  // By its name here, or written out like #27304F.
  std::optional<Color> FindColor(std::string_view name) const;

 private:
  void AddText(const Element& element);

  XmlFile _file;
  std::map<std::string, TextStyle, std::less<>> _texts;
  std::map<std::string, Color, std::less<>> _colors;
  std::map<std::string, Element, std::less<>> _looks;  // "Button buy"
};

}  // namespace varnholt
