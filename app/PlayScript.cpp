#include "app/PlayScript.h"

#include <algorithm>
#include <charconv>
#include <sstream>
#include <stdexcept>

#include "engine/scene/Stage.h"
#include "engine/text/Text.h"

namespace varnholt {
namespace {

constexpr double kFrame = 1.0 / 60;
constexpr int kPatience = 120;  // frames
constexpr std::int64_t kFinger = 1;

// 8s, 5m, 2h, 1d, 0.5s
double Seconds(const std::string& text) {
  double value = 0;
  const char* end = text.data() + text.size();
  const auto [stop, error] = std::from_chars(text.data(), end, value);
  const std::string_view unit(stop, static_cast<std::size_t>(end - stop));
  const double factor = unit == "s" ? 1 : unit == "m" ? 60 : unit == "h" ? 3600 : unit == "d" ? 86400 : 0;
  if (error != std::errc() || factor == 0)
    throw std::runtime_error("\"" + text + "\" is no time like 8s, 5m or 2h");
  return value * factor;
}

std::string Word(std::istringstream& words, const char* what) {
  std::string word;
  if (!(words >> word)) throw std::runtime_error(std::string(what) + " is missing");
  return word;
}

std::string TextOf(const Node& node) {
  if (const auto* text = node.Get<Text>()) return text->Shown();
  for (auto& child : node.Children())
    if (child->VisibleInTree())
      if (std::string text = TextOf(*child); !text.empty()) return text;
  return {};
}

void Print(std::ostream& out, const Node& node, int depth) {
  if (!node.VisibleInTree()) return;
  out << std::string(static_cast<std::size_t>(depth) * 2, ' ') << node.Name();
  if (const auto* text = node.Get<Text>()) out << " \"" << text->Shown() << '"';
  out << '\n';
  for (auto& child : node.Children()) Print(out, *child, depth + 1);
}

void FindAll(const Node& node, const std::string& path, std::vector<Node*>& found) {
  const std::size_t slash = path.find('/');
  for (auto& child : node.Children()) {
    if (!child->VisibleInTree()) continue;
    if (child->Name() == path.substr(0, slash)) {
      if (slash == std::string::npos) {
        found.push_back(child.get());
      } else {
        FindAll(*child, path.substr(slash + 1), found);
      }
    }
    FindAll(*child, path, found);
  }
}

}  // namespace

template <class F>
auto PlayScript::WaitFor(F f) {
  for (int frame = 0; frame < kPatience; ++frame) {
    try {
      return f();
    } catch (const std::runtime_error&) {
      _device.Frame(kFrame);
    }
  }
  return f();
}

bool PlayScript::Play(std::istream& commands) {
  std::string line;
  for (int number = 1; std::getline(commands, line); ++number) {
    std::istringstream words(line);
    std::string command;
    if (!(words >> command) || command.starts_with('#')) continue;
    try {
      Run(command, words);
    } catch (const std::exception& error) {
      _out << "Line " << number << ", " << line << ": " << error.what() << '\n';
      return false;
    }
    _device.Frame(kFrame);
  }
  return true;
}

void PlayScript::Run(const std::string& command, std::istringstream& words) {
  const auto timePasses = [&] {
    std::string time;
    if (words >> time) _device.LetClockPass(TimeSpan::FromSeconds(Seconds(time)));
  };
  if (command == "wait") {
    Wait(Seconds(Word(words, "the time")));
  } else if (command == "away") {
    _device.Running().SetInBackground(true);
    timePasses();
    _device.Running().SetInBackground(false);
  } else if (command == "clock") {
    _device.SetClock(DateTime::Parse(Word(words, "the time")));
  } else if (command == "tap") {
    Tap(Word(words, "the object"), 0);
  } else if (command == "hold") {
    const std::string name = Word(words, "the object");
    Tap(name, Seconds(Word(words, "the time")));
  } else if (command == "drag") {
    Drag(words);
  } else if (command == "tree") {
    std::string name;
    if (words >> name) {
      Print(_out, Find(name), 0);
    } else {
      for (Canvas* canvas : _device.Running().stage.Canvases()) Print(_out, canvas->Root(), 0);
    }
  } else if (command == "text") {
    _out << TextOf(Find(Word(words, "the object"))) << '\n';
  } else if (command == "expect") {
    Expect(Word(words, "the object"), words);
  } else if (command == "expect-gone") {
    const std::string name = Word(words, "the object");
    WaitFor([&] {
      std::vector<Node*> found;
      for (Canvas* canvas : _device.Running().stage.Canvases()) FindAll(canvas->Root(), name, found);
      if (!found.empty()) throw std::runtime_error(found[0]->Path() + " is still visible");
      return true;
    });
  } else if (command == "shot") {
    _device.SavePicture(Word(words, "the file"));
  } else if (command == "restart") {
    _device.Running().dispatcher.Quit.OnNext();
    timePasses();
    _device.Kill();
  } else if (command == "kill") {
    timePasses();
    _device.Kill();
  } else {
    throw std::runtime_error("there is no such command");
  }
}

void PlayScript::Wait(double seconds) {
  for (double left = seconds; left > 0; left -= kFrame) _device.Frame(std::min(left, kFrame));
}

Node& PlayScript::Find(const std::string& name) const {
  // "UpgradeButton[2]" is the second of that name.
  std::size_t index = 0;
  std::string path = name;
  if (const std::size_t bracket = name.rfind('['); bracket != std::string::npos && name.ends_with(']')) {
    std::from_chars(name.data() + bracket + 1, name.data() + name.size() - 1, index);
    if (index > 0) --index;
    path.resize(bracket);
  }
  std::vector<Node*> found;
  for (Canvas* canvas : _device.Running().stage.Canvases()) {
    if (canvas->Root().Name() == path) found.push_back(&canvas->Root());
    FindAll(canvas->Root(), path, found);
  }
  if (index < found.size()) return *found[index];
  throw std::runtime_error(name + " is not visible" +
                           (_device.Running().stage.Find(path) ? " but hidden" : ": nothing has that name"));
}

void PlayScript::Tap(const std::string& name, double seconds) {
  EventSystem& events = _device.Running().events;
  const Vec2 at = WaitFor([&] { return events.PointOn(Find(name)); });
  events.Down(kFinger, at);
  _device.Frame(kFrame);
  Wait(seconds);
  events.Up(kFinger, at);
}

void PlayScript::Drag(std::istringstream& words) {
  Vec2 from, to;
  std::string time;
  if (!(words >> from.x >> from.y >> to.x >> to.y >> time)) throw std::runtime_error("it needs X Y X Y TIME");
  const double seconds = Seconds(time);
  EventSystem& events = _device.Running().events;
  events.Down(kFinger, from);
  for (double passed = kFrame; passed < seconds; passed += kFrame) {
    events.Move(kFinger, from + (to - from) * static_cast<float>(passed / seconds), kFrame);
    _device.Frame(kFrame);
  }
  events.Move(kFinger, to, kFrame);
  events.Up(kFinger, to);
}

void PlayScript::Expect(const std::string& name, std::istringstream& words) {
  std::string text;
  std::getline(words >> std::ws, text);
  if (text.size() >= 2 && text.front() == '"' && text.back() == '"') text = text.substr(1, text.size() - 2);
  WaitFor([&] {
    const std::string shown = TextOf(Find(name));
    if (!text.empty() && shown != text) throw std::runtime_error("it says \"" + shown + "\"");
    return true;
  });
}

}  // namespace varnholt
