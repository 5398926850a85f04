#pragma once
#include <concepts>
#include <cstddef>
#include <cstdint>
#include <list>
#include <map>
#include <optional>
#include <string>
#include <type_traits>
#include <utility>
#include <vector>

#include "base/container/Type.h"
#include "base/records/MemberCount.h"
#include "base/time/DateTime.h"

namespace varnholt {

class Fields;

// Any JSON value, as its text: for what a record only passes on.
struct JsonText {
  std::string Text = "null";
  bool operator==(const JsonText&) const = default;
};

// A plain structure that tells its fields once, for every format it is stored in:
//
//   struct CashSavegame {
//     double Amount = 0;
//     void Tell(Fields& f) { f("Amount", Amount); }
//   };
//
// Savegame sections, configuration and table rows are all written so. A member that isn't told is never
// saved: the first time that such a record is read or written an error says so, and fails the test.
template <class T>
concept Record = requires(T& record, Fields& fields) {
  record.Tell(fields);
};

// Walks through a record and reads or writes what it finds there.
class Fields {
 public:
  virtual ~Fields() = default;

  // A field that the stored text lacks keeps the value it has.
  template <class T>
  void operator()(const char* name, T& value) {
    const std::size_t told = _told + 1;
    if (Open(name)) {
      Value(value);
      Close();
    }
    _told = told;
  }
  // A part without a name: its members stand among those of the whole.
  template <Record R>
  void operator()(R& part) {
    const std::size_t told = std::exchange(_told, 0) + 1;
    part.Tell(*this);
    [[maybe_unused]] static const bool isWhole = Compare(typeOf<R>, _told, MemberCount<R>());
    _told = told;
  }

  virtual void Value(bool& value) = 0;
  virtual void Value(std::int32_t& value) = 0;
  virtual void Value(std::int64_t& value) = 0;
  virtual void Value(float& value) = 0;
  virtual void Value(double& value) = 0;
  virtual void Value(std::string& value) = 0;
  virtual void Value(JsonText& value) = 0;

  void Value(DateTime& value) {  // as its ISO text
    std::string text = value.ToIso();
    Value(text);
    if (_reading) value = DateTime::Parse(text);
  }
  template <class E>
  requires std::is_enum_v<E>
  void Value(E& value) {
    auto number = static_cast<std::int32_t>(value);
    Value(number);
    value = static_cast<E>(number);
  }
  template <Record R>
  void Value(R& record) {
    BeginRecord();
    (*this)(record);
    EndRecord();
  }
  template <class T>
  void Value(std::optional<T>& value) {
    if (!Present(value.has_value())) {
      value.reset();
      return;
    }
    if (!value) value.emplace();
    Value(*value);
  }
  template <class T>
  void Value(std::vector<T>& list) {
    const std::size_t count = BeginList(list.size());
    if (_reading) list.assign(count, T{});
    for (std::size_t i = 0; i < count; ++i) {
      OpenItem(i);
      if constexpr (std::same_as<T, bool>) {
        bool item = list[i];
        Value(item);
        list[i] = item;
      } else {
        Value(list[i]);
      }
      Close();
    }
    EndList();
  }
  // Records in a list keep their place in memory while others come and go.
  template <class T>
  void Value(std::list<T>& list) {
    const std::size_t count = BeginList(list.size());
    if (_reading) list.assign(count, T{});
    for (std::size_t i = 0; T & item : list) {
      OpenItem(i++);
      Value(item);
      Close();
    }
    EndList();
  }
  // Keys are numbers or texts; both are stored as the names of an object's members.
  template <class K, class T>
  void Value(std::map<K, T>& map) {
    BeginRecord();
    if (_reading) {
      map.clear();
      for (const std::string& name : Names()) {
        Open(name.c_str());
        Value(map[KeyFrom<K>(name)]);
        Close();
      }
    } else {
      for (auto& [key, value] : map) {
        if constexpr (std::is_same_v<K, std::string>) {
          (*this)(key.c_str(), value);
        } else {
          (*this)(std::to_string(static_cast<std::int64_t>(key)).c_str(), value);
        }
      }
    }
    EndRecord();
  }

 protected:
  explicit Fields(bool reading) : _reading(reading) {}
  virtual bool Open(const char* name) = 0;  // false: nothing there
  virtual void OpenItem(std::size_t index) = 0;
  virtual void Close() = 0;
  virtual void BeginRecord() = 0;
  virtual void EndRecord() = 0;
  virtual std::size_t BeginList(std::size_t count) = 0;  // the count to go on with
  virtual void EndList() = 0;
  virtual bool Present(bool present) = 0;  // optional values: whether there is one, or is one stored
  virtual std::vector<std::string> Names() = 0;
  // What stands here instead of a number that names a member.
  virtual std::int64_t NumberFrom(const std::string& name) = 0;

 private:
  template <class K>
  K KeyFrom(const std::string& name) {
    if constexpr (std::is_same_v<K, std::string>) {
      return name;
    } else {
      return static_cast<K>(NumberFrom(name));
    }
  }
  static bool Compare(const Type& record, std::size_t told, std::size_t members);

  bool _reading;
  std::size_t _told = 0;  // members of the record that is told
};

}  // namespace varnholt
