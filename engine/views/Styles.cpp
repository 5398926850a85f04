#include "engine/views/Styles.h"

#include "engine/text/Markup.h"

namespace varnholt {

Styles::Styles(const std::filesystem::path& file) : _file(file) {
  for (const pugi::xml_node& xml : _file.Root().children()) {
    const Element element(_file, xml);
    const std::string name(element.Text("name"));
    bool isNew = true;
    if (element.Kind() == "Text") {
      isNew = !_texts.contains(name);
      AddText(element);
    } else if (element.Kind() == "Color") {
      const auto color = ReadColor(element.Text("value"));
      if (!color) element.Fail("the value should be a colour like #27304F");
      isNew = _colors.emplace(name, *color).second;
    } else {
      isNew = _looks.emplace(std::string(element.Kind()) + " " + name, element).second;
    }
    if (!isNew || name.empty())
      element.Fail(name.empty() ? "a look needs a name" : "the look \"" + name + "\" stands there twice");
  }
}

void Styles::AddText(const Element& element) {
  const auto color = [&](const char* name, Color otherwise) {
    if (!element.Has(name)) return otherwise;
    const auto value = FindColor(element.Text(name));
    if (!value) element.Fail(std::string(name) + " should be a colour like #27304F");
    return *value;
  };
  TextStyle style;
  style.name = element.Text("name");
  style.size = element.Number("size", style.size);
  style.fat = element.Number("fat", style.fat);
  style.narrow = element.Flag("narrow");
  style.hasRim = element.Has("rim");
  style.color = color("color", style.hasRim ? Color{} : style.color);
  style.rim = color("rim", {});
  style.rimWidth = element.Number("rimWidth", style.rimWidth);
  style.drop = element.Number("drop", style.drop);
  _texts.emplace(style.name, style);
}

const TextStyle* Styles::Find(std::string_view name) const {
  const auto style = _texts.find(name);
  return style == _texts.end() ? nullptr : &style->second;
}

const Element* Styles::FindLook(std::string_view kind, std::string_view name) const {
  const auto look = _looks.find(std::string(kind) + " " + std::string(name));
  return look == _looks.end() ? nullptr : &look->second;
}

std::optional<Color> Styles::FindColor(std::string_view name) const {
  const auto color = _colors.find(name);
  return color == _colors.end() ? ReadColor(name) : color->second;
}

}  // namespace varnholt
