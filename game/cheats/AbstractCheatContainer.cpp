#include "game/cheats/AbstractCheatContainer.h"

#include "game/cheats/CheatConsole.h"

namespace varnholt {

void AbstractCheatContainer::Initialize() {
  _console.AddContainer(*this);
  OnDisposal(_life, [this] { _console.RemoveContainer(*this); });
}

void AbstractCheatContainer::Id(const char* name, std::int32_t& value,
                                const std::vector<std::int32_t>& known) {
  CheatOption& option = Add(CheatOption::Kind::Choice, name);
  for (const std::int32_t id : known) option.choices.push_back(std::to_string(id));
  option.read = [&value] { return std::to_string(value); };
  option.write = [&value](const std::string& id) { value = std::stoi(id); };
}

void AbstractCheatContainer::Switch(const char* name, Fn<bool()> read, Fn<void(bool)> write) {
  CheatOption& option = Add(CheatOption::Kind::Switch, name);
  option.choices = {"off", "on"};
  option.read = [read = std::move(read)] { return read() ? "on" : "off"; };
  option.write = [write = std::move(write)](const std::string& text) { write(text == "on"); };
}

void AbstractCheatContainer::Text(const char* name, std::string& value) {
  CheatOption& option = Add(CheatOption::Kind::Text, name);
  option.read = [&value] { return value; };
  option.write = [&value](const std::string& text) { value = text; };
}

void AbstractCheatContainer::Value(const char* name, Fn<std::string()> read) {
  Add(CheatOption::Kind::Value, name).read = std::move(read);
}

void AbstractCheatContainer::Key(const char* name, const char* label, Fn<void()> press) {
  CheatOption& option = Add(CheatOption::Kind::Key, name);
  option.label = label;
  option.write = [press = std::move(press)](const std::string&) { press(); };
}

CheatOption& AbstractCheatContainer::Add(CheatOption::Kind kind, const char* name) {
  CheatOption& option = _options.emplace_back();
  option.kind = kind;
  option.category = _category;
  option.name = name;
  return option;
}

}  // namespace varnholt
