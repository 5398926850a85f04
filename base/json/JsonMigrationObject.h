#pragma once
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "base/json/MigrationException.h"
#include "base/records/JsonRecord.h"
#include "base/time/DateTime.h"

namespace varnholt {

// An old savegame, open for changes. What is reached through it are views on the same document:
//   JsonMigrationObject data = root["Data"];
//   data["CashSavegame"].RenameProperty("Cash", "Amount");
//   for (JsonMigrationObject ship : data["ShipsPoolSavegame"]["ShipSavegames"].AsList())
//   ship.Remove("Docked");
// A view knows its place by name and stays good while other members come and go. What is put into a document
// is copied.
class JsonMigrationObject {
 public:
  JsonMigrationObject();                                        // a document of its own: an empty object
  explicit JsonMigrationObject(std::string_view savegameJson);  // throws on anything but a JSON object

  bool Exists(const std::string& propertyName) const;  // also when it holds null
  bool IsNull(const std::string& propertyName) const;
  std::vector<std::string> Names() const;  // of its members

  // As a type that records know, or a DateTime.
  template <class T>
  T Get(const std::string& propertyName) const;
  JsonMigrationObject operator[](const std::string& propertyName) const;
  // Nothing where null stands; anything else must be an object.
  std::optional<JsonMigrationObject> GetObject(const std::string& propertyName) const;
  std::vector<JsonMigrationObject> AsList() const;  // the elements of a list, or the values of an object

  template <class T>
  void Add(const std::string& propertyName, const T& value) {  // leaves what is there
    if (!Exists(propertyName)) Put(propertyName, TextOf(value));
  }
  template <class T>
  void Set(const std::string& propertyName, const T& value) {  // in the place of what must be there
    Require(propertyName);
    Put(propertyName, TextOf(value));
  }
  template <class T>
  void SetOrAdd(const std::string& propertyName, const T& value) {
    Put(propertyName, TextOf(value));
  }
  void AddMissing(const JsonMigrationObject& other);  // its members that are missing here, or null
  void Remove(const std::string& propertyName);
  void RenameProperty(const std::string& oldPropertyName, const std::string& newPropertyName);

  std::string ToString() const;  // indented

 private:
  struct Document;
  JsonMigrationObject(std::shared_ptr<Document> document, std::vector<std::string> place)
      : _document(std::move(document)), _place(std::move(place)) {}
  JsonMigrationObject At(std::string name) const;
  void Require(const std::string& propertyName) const;
  void Put(const std::string& propertyName, const std::string& json);
  std::string TextOfMember(const std::string& propertyName) const;  // {"propertyName": …}

  static std::string TextOf(const JsonMigrationObject& value) { return value.ToString(); }
  static std::string TextOf(const std::vector<JsonMigrationObject>& list);
  static std::string TextOf(DateTime value) { return TextOf(value.ToIso()); }
  static std::string TextOf(const char* value) { return TextOf(std::string(value)); }
  template <class T>
  static std::string TextOf(const T& value) {
    std::string text;
    WriteJson(text, &value, [](void* v, Fields& f) { f.Value(*static_cast<T*>(v)); });
    return text;
  }

  std::shared_ptr<Document> _document;
  std::vector<std::string> _place;  // the names on the way to it
};

template <class T>
T JsonMigrationObject::Get(const std::string& propertyName) const {
  if constexpr (std::same_as<T, JsonMigrationObject>) {
    return (*this)[propertyName];
  } else if constexpr (std::same_as<T, std::vector<JsonMigrationObject>>) {
    return (*this)[propertyName].AsList();
  } else if constexpr (std::same_as<T, DateTime>) {
    return DateTime::Parse(Get<std::string>(propertyName));
  } else {
    struct Member {
      const char* name;
      T value;
    } member{propertyName.c_str(), {}};
    ReadJson(TextOfMember(propertyName), JsonRules::Lenient, &member, [](void* m, Fields& f) {
      auto& [name, value] = *static_cast<Member*>(m);
      f(name, value);
    });
    return std::move(member.value);
  }
}

}  // namespace varnholt
