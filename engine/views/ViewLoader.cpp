#include "engine/views/ViewLoader.h"

#include <cmath>
#include <utility>
#include <vector>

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
#include "engine/ui/SwitchToggle.h"
#include "engine/ui/Toggle.h"
#include "engine/views/Styles.h"

namespace varnholt {
namespace {

class Builder {
 public:
  Builder(const XmlFile& file, const Toolkit& tools) : _file(file), _tools(tools) {}

  void Build(const pugi::xml_node& xml, Node& node) {
    const std::string_view kind = xml.name();
    Check(xml, kind);
    Place(xml, node);
    if (kind != "Text") AddPicture(xml, node);
    for (const pugi::xml_node& child : xml.children())
      Build(child, node.AddChild(child.attribute("name").value()));
    if (kind == "Text") {
      AddText(xml, node);
    } else if (kind == "Button") {
      node.Add<ReactiveButton>(_tools);
      node.Add<ButtonAnimator>(_tools);
    } else if (kind == "Toggle") {
      AddToggle(xml, node);
    } else if (kind == "Bar") {
      Node* fill = node.Find("Fill");
      if (!fill || !fill->Get<Picture>()) _file.Fail(xml, "a Bar needs a Picture named \"Fill\" in it");
      node.Add<ProgressBar>();
    } else if (kind == "Scroll") {
      if (!node.Find("Content")) _file.Fail(xml, "a Scroll needs a part named \"Content\" in it");
      node.Add<Mask>();
      node.Add<ScrollView>(Choice(xml, "along", {"y", "x"}) == 0 ? ScrollView::Along::Y
                                                                 : ScrollView::Along::X);
    } else if (kind == "Mask") {
      node.Add<Mask>();
    } else if (kind == "Thing") {
      if (!node.Get<Picture>()) _file.Fail(xml, "a Thing needs a sprite");
    } else if (kind == "Row" || kind == "Column" || kind == "Grid") {
      AddLayout(xml, node, kind);
    }
    if (Flag(xml, "blocks")) node.Add<Blocker>();
  }

 private:
  // A misspelt word would silently do nothing.
  void Check(const pugi::xml_node& xml, std::string_view kind) const {
    static const std::map<std::string_view, std::string_view> kinds{
        {"View", ""},
        {"Node", ""},
        {"Picture", ""},
        {"Thing", ""},
        {"Button", ""},
        {"Mask", ""},
        {"Bar", ""},
        {"Text", " text style align wrap "},
        {"Toggle", " off on handleOff handleOn "},
        {"Scroll", " along "},
        {"Row", " gap padding align fit "},
        {"Column", " gap padding align fit "},
        {"Grid", " gap padding align fit columns "}};
    constexpr std::string_view all =
        " name at pivot pos size stretch scale turn alpha hidden blocks sprite color flip fill blend ";
    const auto own = kinds.find(kind);
    if (own == kinds.end()) {
      std::string known;
      for (const auto& [name, words] : kinds) known += (known.empty() ? "" : ", ") + std::string(name);
      _file.Fail(xml, "there is no <" + std::string(kind) + ">, only " + known);
    }
    for (const pugi::xml_attribute& attribute : xml.attributes()) {
      const std::string word = " " + std::string(attribute.name()) + " ";
      if (all.find(word) == std::string_view::npos && own->second.find(word) == std::string_view::npos)
        _file.Fail(xml, "<" + std::string(kind) + "> has no \"" + attribute.name() + "\", only" +
                            std::string(all) + std::string(own->second.substr(own->second.empty() ? 0 : 1)));
    }
  }

  // The first of the words stands for an attribute that is not there.
  std::size_t Choice(const pugi::xml_node& xml, const char* name, std::vector<std::string_view> words) const {
    const pugi::xml_attribute attribute = xml.attribute(name);
    if (!attribute) return 0;
    std::string known;
    for (std::size_t i = 0; i < words.size(); ++i) {
      if (words[i] == attribute.value()) return i;
      known += (i == 0 ? "" : " or ") + std::string(words[i]);
    }
    _file.Fail(xml, std::string(name) + " should be " + known + ", not \"" + attribute.value() + "\"");
  }
  bool Flag(const pugi::xml_node& xml, const char* name) const {
    return Choice(xml, name, {"false", "true"}) == 1;
  }

  void Place(const pugi::xml_node& xml, Node& node) {
    const Vec2 corner = Corner(xml, "at", {0.5f, 0.5f});
    Vec2 from = corner, to = corner;
    const std::size_t stretch = Choice(xml, "stretch", {"no", "x", "y", "both"});
    if (stretch & 1) from.x = 0, to.x = 1;
    if (stretch & 2) from.y = 0, to.y = 1;
    node.SetAnchors(from, to);
    node.SetPivot(Corner(xml, "pivot", corner));
    node.SetPosition(_file.Pair(xml, "pos", {}));
    node.SetSize(_file.Pair(xml, "size", {}));
    node.SetScale(_file.Pair(xml, "scale", {1, 1}));
    node.SetRotation(_file.Number(xml, "turn", 0));
    node.SetAlpha(_file.Number(xml, "alpha", 1));
    node.SetVisible(!Flag(xml, "hidden"));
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

  Color ColorOf(const pugi::xml_node& xml, const char* name = "color") const {
    if (!xml.attribute(name)) return {};
    const auto color = ReadColor(xml.attribute(name).value());
    if (!color) _file.Fail(xml, std::string(name) + " should be a colour like #27304F");
    return *color;
  }

  void AddPicture(const pugi::xml_node& xml, Node& node) {
    const pugi::xml_attribute name = xml.attribute("sprite");
    if (!name) return;
    if (!_tools.letters.sprites.Has(name.value()))
      _file.Fail(xml, "there is no picture \"" + std::string(name.value()) + "\"");
    const Vec2 pivot = node.Pivot();
    auto& picture = node.Add<Picture>(_tools.letters.sprites.Find(name.value()));
    if (xml.name() != std::string_view("Thing"))
      node.SetPivot(pivot);  // a thing stands in the world on its foot
    picture.SetColor(ColorOf(xml));
    picture.SetFlipped(Flag(xml, "flip"));
    picture.SetFillMethod(static_cast<FillMethod>(Choice(xml, "fill", {"right", "up", "round"})));
    if (Choice(xml, "blend", {"normal", "glow"}) == 1) picture.SetBlend(Blend::Additive);
  }

  void AddToggle(const pugi::xml_node& xml, Node& node) {
    node.Add<Toggle>();
    if (node.Find("Handle"))
      node.Add<SwitchToggle>(_tools, SwitchToggle::Colors{ColorOf(xml, "off"), ColorOf(xml, "handleOff")},
                             SwitchToggle::Colors{ColorOf(xml, "on"), ColorOf(xml, "handleOn")});
  }

  void AddText(const pugi::xml_node& xml, Node& node) {
    const TextStyle* style = _tools.styles.Find(xml.attribute("style").value());
    if (!style) _file.Fail(xml, "there is no style \"" + std::string(xml.attribute("style").value()) + "\"");
    // Left where it hangs left, unless said otherwise.
    const Align align = !xml.attribute("align")
                            ? static_cast<Align>(std::lround(node.Pivot().x * 2))
                            : static_cast<Align>(Choice(xml, "align", {"left", "center", "right"}));
    auto& text = node.Add<Text>(_tools.letters, *style, align);
    text.SetWrapped(Flag(xml, "wrap"));
    const std::string term = xml.attribute("text").value();
    if (term.empty()) return;
    if (!_tools.texts.Has(term)) _file.Fail(xml, "there is no text for the term \"" + term + "\"");
    _tools.texts.Language().Subscribe(
        node.Life(), [&text, &texts = _tools.texts, term] { text.SetText(texts.Get(term)); });
  }

  void AddLayout(const pugi::xml_node& xml, Node& node, std::string_view kind) {
    LayoutGroup::Rules rules;
    rules.columns = kind == "Row"      ? 0
                    : kind == "Column" ? 1
                                       : static_cast<std::int32_t>(_file.Number(xml, "columns", 2));
    rules.gap = _file.Pair(xml, "gap", {});
    rules.padding = _file.Pair(xml, "padding", {});
    rules.align = Corner(xml, "align", kind == "Row" ? Vec2{0, 0.5f} : Vec2{0.5f, 1});
    rules.fit = Flag(xml, "fit");
    node.Add<LayoutGroup>(rules);
  }

  const XmlFile& _file;
  const Toolkit& _tools;
};

}  // namespace

const XmlFile& ViewLoader::Read(const std::string& name) const {
  const std::filesystem::path file = _folder / (name + ".xml");
  std::error_code missing;  // reading it will say so
  const auto written = last_write_time(file, missing);
  Layout& layout = _layouts[name];
  if (!layout.file || layout.written != written) layout = {std::make_unique<XmlFile>(file), written};
  return *layout.file;
}

Node& ViewLoader::Load(const std::string& name, Node& parent) const {
  const XmlFile& file = Read(name);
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
