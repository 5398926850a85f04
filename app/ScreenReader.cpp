#include "app/ScreenReader.h"

#include <algorithm>
#include <charconv>
#include <stdexcept>

#include "engine/input/HitTest.h"
#include "engine/scene/Mask.h"
#include "engine/text/Markup.h"
#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"

namespace varnholt {
namespace {

std::string Plain(std::string_view markup) {
  std::string text;
  for (const TextSpan& span : ReadMarkup(markup)) text += span.lineBreak ? " " : span.text;
  const std::size_t first = text.find_first_not_of(' ');
  return first == std::string::npos ? "" : text.substr(first, text.find_last_not_of(' ') - first + 1);
}

struct Step {
  std::string_view name;
  std::size_t which = 0;  // 0: all of them
};

Step ReadStep(std::string_view text) {
  const std::size_t bracket = text.rfind('[');
  Step step{text};
  if (bracket == std::string_view::npos || !text.ends_with(']')) return step;
  const char *from = text.data() + bracket + 1, *to = text.data() + text.size() - 1;
  if (std::from_chars(from, to, step.which).ptr == to && step.which > 0) step.name = text.substr(0, bracket);
  return step;
}

void Collect(Node& node, std::string_view name, std::vector<Node*>& found) {
  if (!node.VisibleInTree()) return;
  if (node.Name() == name && std::find(found.begin(), found.end(), &node) == found.end())
    found.push_back(&node);
  for (auto& child : node.Children()) Collect(*child, name, found);
}

}  // namespace

std::vector<Node*> ScreenReader::FindAll(std::string_view path) const {
  std::vector<Node*> found;
  for (bool first = true; !path.empty(); first = false) {
    const std::size_t slash = path.find('/');
    const Step step = ReadStep(path.substr(0, slash));
    path.remove_prefix(slash == std::string_view::npos ? path.size() : slash + 1);
    std::vector<Node*> next;
    if (first) {
      for (Canvas* canvas : _stage.Canvases()) Collect(canvas->Root(), step.name, next);
    } else {
      for (Node* node : found)
        for (auto& child : node->Children()) Collect(*child, step.name, next);
    }
    if (step.which > 0)
      next = step.which <= next.size() ? std::vector{next[step.which - 1]} : std::vector<Node*>{};
    found = std::move(next);
  }
  return found;
}

Node& ScreenReader::Find(const std::string& path) const {
  const std::vector<Node*> found = FindAll(path);
  if (!found.empty()) return *found[0];
  throw std::runtime_error(_stage.Find(path) ? path + " is hidden" : "there is no " + path);
}

std::vector<std::string> ScreenReader::TextsOf(const Node& node) {
  std::vector<std::string> texts;
  if (!node.VisibleInTree()) return texts;
  if (const auto* text = node.Get<Text>())
    if (std::string plain = Plain(text->Shown()); !plain.empty()) texts.push_back(std::move(plain));
  for (auto& child : node.Children())
    for (std::string& text : TextsOf(*child)) texts.push_back(std::move(text));
  return texts;
}

std::string ScreenReader::Joined(const std::vector<std::string>& texts) {
  std::string all;
  for (const std::string& text : texts) all += (all.empty() ? "" : " | ") + text;
  return all;
}

void ScreenReader::ExpectWhole(const Node& node) const {
  if (!node.VisibleInTree() || node.Get<Mask>()) return;
  const Rect area = OnScreen(node), screen{{}, _stage.Pixels()};
  const Rect seen = area.Intersection(screen);
  const bool isCut = seen.size.x < area.size.x - 1 || seen.size.y < area.size.y - 1;
  if (auto* text = node.Get<Text>(); text && !text->Shown().empty()) {
    if (isCut) throw std::runtime_error(node.Path() + " is cut off");
    if (node.Size().y > 0 && text->PreferredSize().y > node.Size().y * 1.6f)
      throw std::runtime_error(node.Path() + " has too little room for \"" + Plain(text->Shown()) + "\"");
  }
  // What fills the screen only catches the taps beside the panel.
  if (const auto* button = node.Get<ReactiveButton>(); button && area.size.y < screen.size.y * 0.9f) {
    if (isCut) throw std::runtime_error(node.Path() + " is cut off");
    PointOn(_stage, node);
  }
  for (const auto& child : node.Children()) ExpectWhole(*child);
}

void ScreenReader::PrintTree(std::ostream& out) const {
  for (Canvas* canvas : _stage.Canvases()) PrintTree(out, canvas->Root());
}

void ScreenReader::PrintTree(std::ostream& out, const Node& node, int depth) {
  if (!node.VisibleInTree()) return;
  const auto* text = node.Get<Text>();
  // What has neither name nor text only adorns.
  const bool worthALine = text || !node.Name().empty();
  if (worthALine) {
    out << std::string(static_cast<std::size_t>(depth) * 2, ' ') << (node.Name().empty() ? "-" : node.Name());
    if (text) out << " \"" << Plain(text->Shown()) << '"';
    out << '\n';
  }
  for (auto& child : node.Children()) PrintTree(out, *child, depth + worthALine);
}

}  // namespace varnholt
