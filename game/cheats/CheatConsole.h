#pragma once
#include <string>
#include <vector>

#include "base/reactive/Subject.h"
#include "game/cheats/CheatOption.h"

namespace varnholt {

class AbstractCheatContainer;

// All that testers can do. It outlives the savegames, whose containers come and go.
class CheatConsole {
 public:
  struct Entry {
    std::string name;  // of the container's class
    AbstractCheatContainer* container;
  };

  void AddContainer(AbstractCheatContainer& container);
  void RemoveContainer(AbstractCheatContainer& container);
  const std::vector<Entry>& Containers() const { return _containers; }
  const Observable<Unit>& OnContainersChanged() const { return _changed; }
  void Close() { _close.OnNext(); }  // for cheats that show something: the console would cover it
  const Observable<Unit>& OnClose() const { return _close; }

  // By its container and its own name: CurrenciesCheatsContainer/Cash. Throws, naming those that there are,
  // when there is no such option.
  const CheatOption& Find(const std::string& path) const;

 private:
  std::vector<Entry> _containers;
  Subject<Unit> _changed, _close;
};

}  // namespace varnholt
