#include <charconv>
#include <cmath>

#include "base/records/JsonRecord.h"

namespace varnholt {
namespace {

// How many bytes the letter takes that begins at a byte above 0x7F; 0: none does. A single wrong byte would
// make the whole text unreadable.
std::size_t LetterAt(std::string_view text) {
  const auto byte = [text](std::size_t i) {
    return i < text.size() ? static_cast<unsigned char>(text[i]) : 0;
  };
  const auto first = byte(0);
  const std::size_t size = first < 0xC2 || first > 0xF4 ? 0 : first < 0xE0 ? 2 : first < 0xF0 ? 3 : 4;
  for (std::size_t i = 1; i < size; ++i)
    if ((byte(i) & 0xC0) != 0x80) return 0;
  const bool isSpare = (first == 0xE0 && byte(1) < 0xA0) || (first == 0xED && byte(1) > 0x9F) ||
                       (first == 0xF0 && byte(1) < 0x90) || (first == 0xF4 && byte(1) > 0x8F);
  return isSpare ? 0 : size;
}

// Writes text directly: a savegame is written every few seconds between two frames.
class JsonWriter final : public Fields {
 public:
  explicit JsonWriter(std::string& text) : Fields(false), _text(text) {}

  using Fields::Value;
  void Value(bool& value) override { _text += value ? "true" : "false"; }
  void Value(std::int32_t& value) override { Number(value); }
  void Value(std::int64_t& value) override { Number(value); }
  void Value(float& value) override { Real(value); }
  void Value(double& value) override { Real(value); }
  void Value(std::string& value) override { Text(value); }
  void Value(JsonText& value) override { _text += value.Text; }

 private:
  template <class T>
  std::string_view Number(T value) {
    char digits[40];
    const char* end = std::to_chars(digits, digits + sizeof digits, value).ptr;
    const std::size_t from = _text.size();
    _text.append(static_cast<const char*>(digits), end);
    return std::string_view(_text).substr(from);
  }
  template <class T>
  void Real(T value) {
    if (!std::isfinite(value)) {
      _text += std::isnan(value) ? "\"NaN\"" : value > 0 ? "\"Infinity\"" : "\"-Infinity\"";
    } else if (Number(value).find_first_of(".e") == std::string_view::npos) {
      _text += ".0";
    }
  }
  void Text(std::string_view value) {
    _text += '"';
    for (std::size_t i = 0; i < value.size(); ++i) {
      const char c = value[i];
      const auto byte = static_cast<unsigned char>(c);
      if (c == '"' || c == '\\') {
        _text += '\\';
        _text += c;
      } else if (byte < 0x20) {
        constexpr char hex[] = "0123456789abcdef";
        _text += "\\u00";
        _text += hex[byte >> 4];
        _text += hex[byte & 15];
      } else if (byte >= 0x80) {
        const std::size_t size = LetterAt(value.substr(i));
        _text += size ? value.substr(i, size) : "\uFFFD";
        i += size ? size - 1 : 0;
      } else {
        _text += c;
      }
    }
    _text += '"';
  }
  void Comma() {
    if (const char last = _text.back(); last != '{' && last != '[') _text += ',';
  }

  bool Open(const char* name) override {
    Comma();
    Text(name);
    _text += ':';
    return true;
  }
  void OpenItem(std::size_t) override { Comma(); }
  void Close() override {}
  void BeginRecord() override { _text += '{'; }
  void EndRecord() override { _text += '}'; }
  std::size_t BeginList(std::size_t count) override {
    _text += '[';
    return count;
  }
  void EndList() override { _text += ']'; }
  bool Present(bool present) override {
    if (!present) _text += "null";
    return present;
  }
  std::vector<std::string> Names() override { return {}; }
  std::int64_t NumberFrom(const std::string&) override { return 0; }

  std::string& _text;
};

}  // namespace

void WriteJson(std::string& text, const void* record, void (*tell)(void*, Fields&)) {
  JsonWriter writer(text);
  tell(const_cast<void*>(record), writer);  // a writer only looks
}

}  // namespace varnholt
