#pragma once
#include <string>
#include <string_view>

#include "base/records/Fields.h"

namespace varnholt {

// Savegames are read leniently: what the record lacks is ignored, what the text lacks keeps its default.
// Our own configuration is read strictly: both are errors. In settings, people name only what they want to
// change: what the record lacks is an error.
enum class JsonRules { Lenient, Settings, Strict };

void WriteJson(std::string& text, const void* record, void (*tell)(void* record, Fields& fields));
void ReadJson(std::string_view text, JsonRules rules, void* record,
              void (*tell)(void* record, Fields& fields));

// One line of text. Members stand in the order in which the record tells them.
template <Record R>
std::string ToJson(const R& record) {
  std::string text;
  WriteJson(text, &record, [](void* r, Fields& f) { f.Value(*static_cast<R*>(r)); });
  return text;
}

// Whatever a record can hold, for one that takes any value.
template <class T>
JsonText AsJson(const T& value) {
  JsonText json{""};
  WriteJson(json.Text, &value, [](void* v, Fields& f) { f.Value(*static_cast<T*>(v)); });
  return json;
}

// Throws a RecordError that names the member's path.
template <Record R>
R FromJson(std::string_view text, JsonRules rules = JsonRules::Lenient) {
  R record{};
  ReadJson(text, rules, &record, [](void* r, Fields& f) { f.Value(*static_cast<R*>(r)); });
  return record;
}

}  // namespace varnholt
