#include <charconv>
#include <cmath>
#include <limits>
#include <unordered_set>

#include "base/records/JsonRecord.h"
#include "base/records/ParseJson.h"
#include "base/records/RecordError.h"

namespace varnholt {
namespace {

using Json = nlohmann::ordered_json;  // a JsonText keeps the order of its members

class JsonReader final : public Fields {
 public:
  JsonReader(const Json& root, JsonRules rules) : Fields(true), _rules(rules) {
    _way.push_back({&root, "", {}});
  }

  using Fields::Value;
  void Value(bool& value) override {
    if (!Here().is_boolean()) Expected("true or false");
    value = Here().get<bool>();
  }
  void Value(std::int32_t& value) override { Whole(value); }
  void Value(std::int64_t& value) override { Whole(value); }
  void Value(float& value) override { Real(value); }
  void Value(double& value) override { Real(value); }
  void Value(std::string& value) override {
    if (Here().is_null() && _rules == JsonRules::Lenient) {
      value.clear();
      return;
    }
    if (!Here().is_string()) Expected("a text");
    value = Here().get_ref<const std::string&>();
  }
  void Value(JsonText& value) override { value.Text = Here().dump(); }

  [[noreturn]] void Expected(const char* what) const {
    Fail("expected " + std::string(what) + ", found " + Found());
  }

 private:
  struct Step {
    const Json* here;
    std::string name;
    std::unordered_set<std::string> told;  // members that the record knows
  };
  const Json& Here() const { return *_way.back().here; }

  [[noreturn]] void Fail(const std::string& what) const {
    std::string path;
    for (const Step& step : _way) path += (path.empty() || step.name.starts_with('[') ? "" : ".") + step.name;
    throw RecordError((path.empty() ? "" : path + ": ") + what);
  }
  std::string Found() const {  // short, whatever stands there
    if (Here().is_structured() && !Here().empty()) return Here().is_object() ? "an object" : "a list";
    const auto* text = Here().get_ptr<const std::string*>();
    return text && text->size() > 60 ? "a long text" : Here().dump();
  }

  template <class T>
  void Whole(T& value) {
    if (Here().is_number_unsigned()) {
      const auto number = Here().get<std::uint64_t>();
      if (number > static_cast<std::uint64_t>(std::numeric_limits<T>::max())) Expected("a smaller number");
      value = static_cast<T>(number);
    } else if (Here().is_number_integer()) {
      const auto number = Here().get<std::int64_t>();
      if (number < std::numeric_limits<T>::min()) Expected("a larger number");
      value = static_cast<T>(number);
    } else if (Here().is_number_float()) {  // 5.0 is a whole number too
      const auto number = Here().get<double>();
      if (std::abs(number) >= std::ldexp(1.0, std::numeric_limits<T>::digits) || number != std::trunc(number))
        Expected("a whole number");
      value = static_cast<T>(number);
    } else {
      Expected("a whole number");
    }
  }
  template <class T>
  void Real(T& value) {
    if (Here().is_number()) {
      value = Here().get<T>();
    } else if (Here() == "Infinity" || Here() == "-Infinity") {
      value = Here() == "Infinity" ? std::numeric_limits<T>::infinity() : -std::numeric_limits<T>::infinity();
    } else {
      Expected("a number");  // "NaN" can be written, but is none
    }
  }

  bool Open(const char* name) override {
    const auto member = Here().find(name);
    if (member == Here().end()) {
      if (_rules == JsonRules::Strict) Fail(std::string("\"") + name + "\" is missing");
      return false;
    }
    if (_rules != JsonRules::Lenient) _way.back().told.insert(name);
    _way.push_back({&*member, name, {}});
    return true;
  }
  void OpenItem(std::size_t index) override {
    _way.push_back({&Here()[index], "[" + std::to_string(index) + "]", {}});
  }
  void Close() override { _way.pop_back(); }
  void BeginRecord() override {
    if (!Here().is_object()) Expected("an object");
  }
  void EndRecord() override {
    if (_rules == JsonRules::Lenient) return;
    for (const auto& [name, value] : Here().items())
      if (!_way.back().told.contains(name)) Fail("\"" + name + "\" is unknown");
  }
  std::size_t BeginList(std::size_t) override {
    if (!Here().is_array()) Expected("a list");
    return Here().size();
  }
  void EndList() override {}
  bool Present(bool) override { return !Here().is_null(); }
  std::vector<std::string> Names() override {
    std::vector<std::string> names;
    for (const auto& [name, value] : Here().items()) names.push_back(name);
    return names;
  }
  std::int64_t NumberFrom(const std::string& name) override {
    std::int64_t number = 0;
    const char* end = name.data() + name.size();
    if (auto [stop, error] = std::from_chars(name.data(), end, number); error != std::errc() || stop != end)
      Fail("its name should be a number");
    return number;
  }

  JsonRules _rules;
  std::vector<Step> _way;
};

}  // namespace

void ReadJson(std::string_view text, JsonRules rules, void* record, void (*tell)(void*, Fields&)) {
  const Json root = ParseJson(text);
  JsonReader reader(root, rules);
  try {
    tell(record, reader);
  } catch (const std::invalid_argument&) {  // a time reads itself, and doesn't know where it stands
    reader.Expected("a time such as 2026-03-01T09:00:00Z");
  }
}

}  // namespace varnholt
