#include "engine/views/Styles.h"

#include "engine/text/Markup.h"
#include "engine/views/XmlFile.h"

namespace varnholt {

Styles::Styles(const std::filesystem::path& file) {
  const XmlFile xml(file);
  for (const pugi::xml_node& node : xml.Root().children("Text")) {
    const auto color = [&](const char* name, Color otherwise) {
      if (!node.attribute(name)) return otherwise;
      const auto value = ReadColor(node.attribute(name).value());
      if (!value) xml.Fail(node, std::string(name) + " should be a colour like #27304F");
      return *value;
    };
    TextStyle style;
    style.name = node.attribute("name").value();
    style.size = xml.Number(node, "size", style.size);
    style.fat = xml.Number(node, "fat", style.fat);
    style.hasRim = bool(node.attribute("rim"));
    style.color = color("color", style.hasRim ? Color{} : style.color);
    style.rim = color("rim", {});
    style.rimWidth = xml.Number(node, "rimWidth", style.rimWidth);
    style.drop = xml.Number(node, "drop", style.drop);
    if (!_texts.emplace(style.name, style).second)
      xml.Fail(node, "the style \"" + style.name + "\" stands there twice");
  }
}

const TextStyle* Styles::Find(std::string_view name) const {
  const auto style = _texts.find(name);
  return style == _texts.end() ? nullptr : &style->second;
}

}  // namespace varnholt
