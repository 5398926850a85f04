#include "platform/attribution/AttributionSdk.h"

#include "base/random/NewId.h"
#include "base/records/JsonRecord.h"

namespace varnholt {
namespace {

struct Answer {
  std::map<std::string, JsonText> Values;
  void Tell(Fields& f) { f("Values", Values); }
};
struct TextAnswer {
  std::string Value;
  void Tell(Fields& f) { f("Value", Value); }
};

}  // namespace

void AttributionSdk::Init(const std::string&, const std::string&, IAttributionReceiver& receiver) {
  Calls.Add("Init");
  _receiver = &receiver;
}

void AttributionSdk::Start() {
  Calls.Add("Start");
  _started = true;
  if (!_preferences.Has(kId)) _preferences.Set(kId, NewId());
  _time.After(_life, 1000, [this] {
    if (_settings.ConversionData.empty()) return _receiver->onConversionDataFail("nobody knows this player");
    _receiver->onConversionDataSuccess(_settings.ConversionData);
  });
}

void AttributionSdk::SendEvent(const std::string& name, const Texts& values) {
  std::string call = "SendEvent " + name;
  for (const auto& [key, value] : values) call += ' ' + key + '=' + value;
  Calls.Add(std::move(call));
}

std::string AttributionSdk::GetAttributionId() const { return _started ? _preferences.Text(kId) : ""; }

std::map<std::string, std::optional<std::string>> AttributionSdk::JsonToMap(const std::string& json) {
  std::map<std::string, std::optional<std::string>> map;
  for (const auto& [name, value] : FromJson<Answer>("{\"Values\":" + json + "}").Values) {
    if (value.Text == "null") {
      map[name] = std::nullopt;
    } else if (value.Text.starts_with('"')) {
      map[name] = FromJson<TextAnswer>("{\"Value\":" + value.Text + "}").Value;
    } else {
      map[name] = value.Text;
    }
  }
  return map;
}

}  // namespace varnholt
