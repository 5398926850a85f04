#pragma once
#include <string>

#include "base/reactive/Subject.h"
#include "engine/views/View.h"
#include "game/cheats/CheatOption.h"

namespace varnholt {

// One option in the console. Each kind has a layout of its own: ToolNumber, ToolSwitch, …
class ToolView final : public View {
 public:
  ToolView(const ViewLoader& loader, Node& parent, const CheatOption& option);
  void Show(const std::string& value);
  // One further, or one back; keys and switches know only the first.
  const Observable<int>& OnStep() const { return _steps; }
  const Observable<std::string>& OnWritten() const { return _written; }

 private:
  bool IsWritten() const { return _kind == CheatOption::Kind::Number || _kind == CheatOption::Kind::Text; }
  void MakeRoomFor(float lines);
  void StepWith(std::string_view button, int steps);

  const CheatOption::Kind _kind;
  Subject<int> _steps;
  Subject<std::string> _written;
  bool _shownOn = false;
};

}  // namespace varnholt
