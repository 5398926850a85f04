#include "game/cheats/CheatConsole.h"

#include <algorithm>
#include <cxxabi.h>
#include <memory>
#include <stdexcept>
#include <typeinfo>

#include "base/container/Type.h"
#include "game/cheats/AbstractCheatContainer.h"

namespace varnholt {
namespace {

std::string ClassOf(const AbstractCheatContainer& container) {
  const std::unique_ptr<char, void (*)(void*)> name(
      abi::__cxa_demangle(typeid(container).name(), nullptr, nullptr, nullptr), &std::free);
  return Type{name.get()}.Name();
}

}  // namespace

void CheatConsole::AddContainer(AbstractCheatContainer& container) {
  _containers.push_back({ClassOf(container), &container});
  _changed.OnNext();
}

void CheatConsole::RemoveContainer(AbstractCheatContainer& container) {
  std::erase_if(_containers, [&](const Entry& entry) { return entry.container == &container; });
  _changed.OnNext();
}

const CheatOption& CheatConsole::Find(const std::string& path) const {
  std::string known;
  for (const auto& [name, container] : _containers)
    for (const CheatOption& option : container->Options()) {
      const std::string place = name + "/" + option.name;
      if (place == path) return option;
      known += "\n  " + place;
    }
  throw std::runtime_error("the console has no " + path + " but" + (known.empty() ? " is empty" : known));
}

}  // namespace varnholt
