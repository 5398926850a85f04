#pragma once
#include <string>

#include "base/reactive/ReactiveProperty.h"
#include "base/reactive/Subject.h"
#include "engine/input/Touchable.h"

namespace varnholt {

class Text;

// Room to write in. After a tap the keyboard writes into its text "Written", until Enter or until something
// else is tapped; meanwhile its part "Caret" blinks behind the last letter.
class WritingField final : public Touchable {
 public:
  WritingField() { WantFrames(); }

  const IReadOnlyReactiveProperty<std::string>& Written() const { return _written; }
  void SetWritten(const std::string& text) { _written.Set(text); }
  // What stands there whenever the player is done with it.
  const Observable<std::string>& OnEntered() const { return _entered; }

  void OnAdded() override;  // the node has its children by then
  void OnPointerClick() override;
  bool TakesLetters() const override { return true; }
  void OnLetters(std::string_view letters) override;
  void OnEndWriting() override;

 private:
  void Update(float seconds) override;
  void PlaceCaret();

  Text* _text = nullptr;
  Node* _caret = nullptr;  // or none
  ReactiveProperty<std::string> _written;
  Subject<std::string> _entered;
  bool _writing = false;
  float _blinked = 0;  // seconds
};

}  // namespace varnholt
