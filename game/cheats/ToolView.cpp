/*
 * Builds one console row from the layout that fits the option's kind and turns the player's input
 * into two streams: steps of 1 or -1, and written text. Input doesn't touch the option itself;
 * listeners to the streams act on it, and a new value comes back in through Show. Of the value,
 * the row keeps only the last shown state of a switch.
 */
#include "game/cheats/ToolView.h"

#include <algorithm>

#include "base/reactive/Merge.h"
#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/ui/Toggle.h"
#include "engine/ui/WritingField.h"

namespace varnholt {
namespace {

using Kind = CheatOption::Kind;

const char* LayoutOf(Kind kind) {
  switch (kind) {
    case Kind::Number:
      return "ToolNumber";
    case Kind::Switch:
      return "ToolSwitch";
    case Kind::Choice:
      return "ToolChoice";
    case Kind::Text:
      return "ToolText";
    case Kind::Value:
      return "ToolValue";
    case Kind::Key:
      return "ToolKey";
  }
  return "";
}

}  // namespace

ToolView::ToolView(const ViewLoader& loader, Node& parent, const CheatOption& option)
    : View(loader, LayoutOf(option.kind), parent), _kind(option.kind) {
  Part<Text>("Label").SetText(option.Label());
  if (IsWritten())
    Part<WritingField>("Field").OnEntered().Subscribe(
        Root().Life(), [this](const std::string& text) { _written.OnNext(text); });
  if (_kind == Kind::Number) StepWith("LessButton", -1), StepWith("MoreButton", 1);
  if (_kind == Kind::Choice) StepWith("BeforeButton", -1), StepWith("NextButton", 1);
  // Skip(1) drops the state that the toggle reports on subscribing, which is no press.
  if (_kind == Kind::Switch)
    Part<Toggle>("Switch").IsOn().Skip(1).Subscribe(Root().Life(), [this](bool on) {
      // Show moves the toggle too. A change to the state that was just shown is its echo, not a
      // step.
      if (on != _shownOn) _steps.OnNext(1);
    });
  if (_kind == Kind::Key)
    Root().Get<ReactiveButton>()->OnClickAsObservable().Subscribe(Root().Life(),
                                                                  [this] { _steps.OnNext(1); });
}

void ToolView::StepWith(std::string_view button, int steps) {
  const auto& pressed = Part<ReactiveButton>(button);
  // Clicks and ramped presses count alike, one step for each event.
  Merge(pressed.OnClickAsObservable(), pressed.OnDownRampedAsObservable())
      .Subscribe(Root().Life(), [this, steps] { _steps.OnNext(steps); });
}

void ToolView::MakeRoomFor(float lines) {
  constexpr float kLine = 38, kAround = 34;
  Node& value = Part("Value");
  // Three lines make the value 3 * 38 = 114 high, and the row 114 + 34 = 148.
  value.SetSize({value.Size().x, lines * kLine});
  Root().SetSize({Root().Size().x, lines * kLine + kAround});
}

void ToolView::Show(const std::string& value) {
  if (_kind == Kind::Switch) {
    // Set before the toggle moves, or its echo would pass for a press.
    _shownOn = value == "on";
    Part<Toggle>("Switch").SetOn(_shownOn);
  } else if (IsWritten()) {
    Part<WritingField>("Field").SetWritten(value);
  } else if (_kind != Kind::Key) {
    Part<Text>("Value").SetText(value);
  }
  // Text without a line break, even an empty one, takes one line.
  if (_kind == Kind::Value) MakeRoomFor(static_cast<float>(1 + std::ranges::count(value, '\n')));
}

}  // namespace varnholt
