#pragma once
#include <vector>

#include "base/app/IDispatcher.h"
#include "base/container/IInitializable.h"
#include "base/container/Lazy.h"
#include "engine/input/EventSystem.h"
#include "game/cheats/CheatConsole.h"
#include "game/cheats/ConsoleView.h"

namespace varnholt {

// Opens and closes the console, and shows in it what there is to change. Frames count here, not game time,
// which testers may let stand still.
class ConsoleController final : public IInitializable {
 public:
  ConsoleController(IDisposer& life, const Lazy<ConsoleView>& view, CheatConsole& console,
                    const IDispatcher& dispatcher, const EventSystem& events, const Stage& stage)
      : _life(life),
        _view(view),
        _console(console),
        _dispatcher(dispatcher),
        _events(events),
        _stage(stage) {}
  void Initialize() override;

 private:
  void Update();
  bool AsksForIt();
  void SetOpen(bool open);
  void Fill();
  void Refresh();

  IDisposer& _life;
  const Lazy<ConsoleView> _view;
  CheatConsole& _console;
  const IDispatcher& _dispatcher;
  const EventSystem& _events;
  const Stage& _stage;
  std::vector<std::pair<const CheatOption*, ToolView*>> _shown;
  bool _open = false;
  int _frames = 0, _firstTap = 0, _taps = 0;
};

}  // namespace varnholt
