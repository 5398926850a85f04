#include "engine/ui/WritingField.h"

#include <algorithm>

#include "engine/scene/Node.h"
#include "engine/text/Text.h"

namespace varnholt {
namespace {

void EraseLast(std::string& text) {
  const auto continues = [&text] { return (text.back() & 0xC0) == 0x80; };  // a letter may have several bytes
  while (!text.empty() && continues()) text.pop_back();
  if (!text.empty()) text.pop_back();
}

}  // namespace

void WritingField::OnAdded() {
  _text = Owner().Find("Written")->Get<Text>();
  _caret = Owner().Find("Caret");
  if (_caret) _caret->SetVisible(false);
  _written.Subscribe(Owner().Life(), [this](const std::string& text) {
    _text->SetText(text);
    PlaceCaret();
  });
}

void WritingField::OnPointerClick() {
  _writing = true;
  _blinked = 0;
}

void WritingField::OnLetters(std::string_view letters) {
  std::string text = _written.Value();
  for (const char letter : letters) {
    if (letter == '\b') {
      EraseLast(text);
    } else if (static_cast<unsigned char>(letter) >= ' ' && letter != '<') {  // that would begin a mark
      text += letter;
    }
  }
  _written.Set(text);
  _blinked = 0;
}

void WritingField::OnEndWriting() {
  _writing = false;
  if (_caret) _caret->SetVisible(false);
  _entered.OnNext(_written.Value());
}

void WritingField::PlaceCaret() {
  if (!_caret) return;
  const Node& text = _text->Owner();
  const float width = std::min(_text->PreferredSize().x, text.Size().x);
  _caret->SetPosition({text.Position().x + width + 4, _caret->Position().y});
}

void WritingField::Update(float seconds) {
  if (!_writing || !_caret) return;
  constexpr float kBlink = 0.5f;
  _blinked += seconds;
  if (_blinked >= 2 * kBlink) _blinked -= 2 * kBlink;
  _caret->SetVisible(_blinked < kBlink);
}

}  // namespace varnholt
