#include "engine/views/ViewLoader.h"

#include <memory>
#include <utility>

#include "engine/scene/Mask.h"
#include "engine/scene/Node.h"
#include "engine/scene/Picture.h"
#include "engine/text/Letters.h"
#include "engine/text/Markup.h"
#include "engine/text/Text.h"
#include "engine/text/Texts.h"
#include "engine/ui/Blocker.h"
#include "engine/ui/ButtonAnimator.h"
#include "engine/ui/LayoutGroup.h"
#include "engine/ui/ProgressBar.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Toggle.h"
#include "engine/views/Styles.h"
#include "engine/views/XmlFile.h"

namespace varnholt {
namespace {

class Builder {
 public:
  Builder(const XmlFile& file, const Toolkit& tools) : _file(file), _tools(tools) {}

  void Build(const pugi::xml_node& xml, Node& node) {
    Place(xml, node);
    const std::string kind = xml.name();
    if (kind != "Text") AddPicture(xml, node);
    if (kind == "Text") {
      AddText(xml, node);
    } else if (kind == "Button") {
      node.Add<ReactiveButton>(_tools);
      node.Add<ButtonAnimator>(_tools);
    } else if (kind == "Toggle") {
      node.Add<Toggle>();
    } else if (kind == "Bar") {
      node.Add<ProgressBar>();
    } else if (kind == "Scroll") {
      node.Add<Mask>();
      node.Add<ScrollView>();
    } else if (kind == "Mask") {
      node.Add<Mask>();
    } else if (kind == "Row" || kind == "Column" || kind == "Grid") {
      AddLayout(xml, node, kind);
    } else if (kind != "View" && kind != "Picture" && kind != "Node") {
      _file.Fail(xml, "<" + kind + "> is unknown");
    }
    if (xml.attribute("blocks").as_bool()) node.Add<Blocker>();
    for (const pugi::xml_node& child : xml.children())
      Build(child, node.AddChild(child.attribute("name").value()));
  }

 private:
  void Place(const pugi::xml_node& xml, Node& node) {
    const Vec2 corner = Corner(xml, "at", {0.5f, 0.5f});
    Vec2 from = corner, to = corner;
    const std::string_view stretch = xml.attribute("stretch").value();
    if (stretch == "x" || stretch == "both") from.x = 0, to.x = 1;
    if (stretch == "y" || stretch == "both") from.y = 0, to.y = 1;
    node.SetAnchors(from, to);
    node.SetPivot(Corner(xml, "pivot", corner));
    node.SetPosition(_file.Pair(xml, "pos", {}));
    node.SetSize(_file.Pair(xml, "size", {}));
    node.SetScale(_file.Pair(xml, "scale", {1, 1}));
    node.SetRotation(_file.Number(xml, "turn", 0));
    node.SetAlpha(_file.Number(xml, "alpha", 1));
    node.SetVisible(!xml.attribute("hidden").as_bool());
  }

  // "top left", "bottom", "center", …
  Vec2 Corner(const pugi::xml_node& xml, const char* name, Vec2 otherwise) {
    if (!xml.attribute(name)) return otherwise;
    const std::string_view text = xml.attribute(name).value();
    Vec2 corner{0.5f, 0.5f};
    std::size_t known = 0;
    for (const auto& [word, x, y] : {std::tuple{"left", 0.f, -1.f},
                                     {"right", 1.f, -1.f},
                                     {"bottom", -1.f, 0.f},
                                     {"top", -1.f, 1.f},
                                     {"center", -1.f, -1.f}}) {
      if (text.find(word) == std::string_view::npos) continue;
      known += std::string_view(word).size();
      if (x >= 0) corner.x = x;
      if (y >= 0) corner.y = y;
    }
    if (known == 0 || known + 1 < text.size())
      _file.Fail(xml,
                 std::string(name) + " should name a corner or an edge, not \"" + std::string(text) + "\"");
    return corner;
  }

  Color ColorOf(const pugi::xml_node& xml) {
    if (!xml.attribute("color")) return {};
    const auto color = ReadColor(xml.attribute("color").value());
    if (!color) _file.Fail(xml, "color should be one like #27304F");
    return *color;
  }

  void AddPicture(const pugi::xml_node& xml, Node& node) {
    const pugi::xml_attribute name = xml.attribute("sprite");
    if (!name) return;
    if (!_tools.letters.sprites.Has(name.value()))
      _file.Fail(xml, "there is no picture \"" + std::string(name.value()) + "\"");
    auto& picture = node.Add<Picture>(_tools.letters.sprites.Find(name.value()));
    if (xml.attribute("color")) picture.SetColor(ColorOf(xml));
    picture.SetFlipped(xml.attribute("flip").as_bool());
  }

  void AddText(const pugi::xml_node& xml, Node& node) {
    const TextStyle* style = _tools.styles.Find(xml.attribute("style").value());
    if (!style) _file.Fail(xml, "there is no style \"" + std::string(xml.attribute("style").value()) + "\"");
    // Left where it hangs left, unless said otherwise.
    const std::string_view align = xml.attribute("align") ? xml.attribute("align").value()
                                   : node.Pivot().x == 0  ? "left"
                                   : node.Pivot().x == 1  ? "right"
                                                          : "center";
    auto& text = node.Add<Text>(_tools.letters, *style,
                                align == "left"    ? Align::Left
                                : align == "right" ? Align::Right
                                                   : Align::Center);
    text.SetWrapped(xml.attribute("wrap").as_bool());
    const std::string term = xml.attribute("text").value();
    if (term.empty()) return;
    if (!_tools.texts.Has(term)) _file.Fail(xml, "there is no text for the term \"" + term + "\"");
    _tools.texts.Language().Subscribe(
        node.Life(), [&text, &texts = _tools.texts, term] { text.SetText(texts.Get(term)); });
  }

  void AddLayout(const pugi::xml_node& xml, Node& node, const std::string& kind) {
    LayoutGroup::Rules rules;
    rules.columns = kind == "Row" ? 0 : kind == "Column" ? 1 : xml.attribute("columns").as_int(2);
    rules.gap = _file.Pair(xml, "gap", {});
    rules.padding = _file.Pair(xml, "padding", {});
    rules.align = Corner(xml, "align", kind == "Row" ? Vec2{0, 0.5f} : Vec2{0.5f, 1});
    rules.fit = xml.attribute("fit").as_bool();
    node.Add<LayoutGroup>(rules);
  }

  const XmlFile& _file;
  const Toolkit& _tools;
};

}  // namespace

Node& ViewLoader::Load(const std::string& name, Node& parent) const {
  const XmlFile file(_folder / (name + ".xml"));
  auto root = std::make_unique<Node>(name);
  Builder(file, _toolkit).Build(file.Root(), *root);
  return parent.AddChild(std::move(root));
}

void ViewLoader::CheckAll() const {
  for (const auto& entry : std::filesystem::directory_iterator(_folder)) {
    if (entry.path().extension() != ".xml" || entry.path().stem() == "styles") continue;
    Node nowhere("Check");
    Load(entry.path().stem(), nowhere);
    nowhere.DestroyChildren();
  }
}

}  // namespace varnholt
