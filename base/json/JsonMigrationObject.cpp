/*
 * Edits a JSON document through views that share one tree and hold only a path of names.
 * Operations walk that path from the root again, so a view survives changes elsewhere and throws
 * once its own place is gone. Single values go in as JSON text that is parsed afresh, which keeps
 * them independent of their source even within one document.
 */
#include "base/json/JsonMigrationObject.h"

#include <algorithm>

#include "base/records/ParseJson.h"

namespace varnholt {
namespace {

using Json = nlohmann::ordered_json;

// Invalid UTF-8 is replaced instead of throwing, since this text also goes into error messages.
std::string Text(const Json& json) { return json.dump(2, ' ', false, Json::error_handler_t::replace); }

}  // namespace

struct JsonMigrationObject::Document {
  // Members move in memory when others are added, so a place is looked up anew each time.
  Json& At(const std::vector<std::string>& place) {
    Json* here = &root;
    for (const std::string& name : place) {
      // In a list the name is an index. It is capped at the size, so "7" in a list of 3 gives
      // begin() + 3, which is end(), and is reported as missing.
      const auto next = here->is_array() ? here->begin() + std::min<long>(std::stol(name), std::ssize(*here))
                                         : here->find(name);
      if (next == here->end()) throw PropertyDoesNotExistMigrationException(name, Text(*here));
      here = &*next;
    }
    return *here;
  }
  // A default Json would be null, and Exists() refuses anything but an object.
  Json root = Json::object();
};

JsonMigrationObject::JsonMigrationObject() : _document(std::make_shared<Document>()) {}

JsonMigrationObject::JsonMigrationObject(std::string_view savegameJson) : JsonMigrationObject() {
  _document->root = ParseJson(savegameJson);
  if (!_document->root.is_object()) throw InvalidJsonTypeException("This is no JSON object", ToString());
}

// Checks nothing: a name that leads nowhere fails only when the view is used.
JsonMigrationObject JsonMigrationObject::At(std::string name) const {
  std::vector<std::string> place = _place;
  place.push_back(std::move(name));
  return {_document, std::move(place)};
}

bool JsonMigrationObject::Exists(const std::string& propertyName) const {
  const Json& here = _document->At(_place);
  if (!here.is_object())
    throw InvalidJsonTypeException("Only an object has a \"" + propertyName + "\"", Text(here));
  return here.contains(propertyName);
}

bool JsonMigrationObject::IsNull(const std::string& propertyName) const {
  // Exists() has to come first, for operator[] on a mutable object would insert the missing member
  // as null.
  return Exists(propertyName) && _document->At(_place)[propertyName].is_null();
}

std::vector<std::string> JsonMigrationObject::Names() const {
  const Json& here = _document->At(_place);
  if (!here.is_object()) throw InvalidJsonTypeException("Only an object has members", Text(here));
  std::vector<std::string> names;
  for (const auto& [name, value] : here.items()) names.push_back(name);
  return names;
}

void JsonMigrationObject::Require(const std::string& propertyName) const {
  if (!Exists(propertyName)) throw PropertyDoesNotExistMigrationException(propertyName, ToString());
}

JsonMigrationObject JsonMigrationObject::operator[](const std::string& propertyName) const {
  Require(propertyName);
  return At(propertyName);
}

std::optional<JsonMigrationObject> JsonMigrationObject::GetObject(const std::string& propertyName) const {
  if (IsNull(propertyName)) return {};
  // A missing member throws just like one of the wrong type. Its text is then left out of the
  // message, because ToString() on it would throw a different exception.
  const bool exists = Exists(propertyName);
  const JsonMigrationObject member = At(propertyName);
  if (!exists || !_document->At(member._place).is_object())
    throw InvalidJsonTypeException("Not an object nor null at property: " + propertyName + "\ninstance:\n" +
                                       (exists ? member.ToString() : "") + "\n\nparent:\n" + ToString(),
                                   ToString());
  return member;
}

std::vector<JsonMigrationObject> JsonMigrationObject::AsList() const {
  const Json& here = _document->At(_place);
  if (!here.is_structured()) throw InvalidJsonTypeException("This is no list", Text(here));
  std::vector<JsonMigrationObject> list;
  // For a list, items() names the elements "0", "1" and so on, which Document::At turns back into
  // indices.
  for (const auto& [name, value] : here.items()) list.push_back(At(name));
  return list;
}

void JsonMigrationObject::Put(const std::string& propertyName, const std::string& json) {
  Exists(propertyName);  // complains where there are no members
  // The right side is evaluated first, so text that fails to parse leaves no null member behind.
  _document->At(_place)[propertyName] = Json::parse(json);
}

void JsonMigrationObject::AddMissing(const JsonMigrationObject& other) {
  Json& here = _document->At(_place);
  if (!here.is_object()) throw InvalidJsonTypeException("Only an object has members", Text(here));
  // operator[] creates a missing member as null, so missing and null are filled alike; nested
  // objects are not merged. {"A":null,"B":1} with {"A":2,"B":3,"C":4} becomes {"A":2,"B":1,"C":4}.
  for (const auto& [name, value] : other._document->At(other._place).items())
    if (Json& own = here[name]; own.is_null()) own = value;
}

void JsonMigrationObject::Remove(const std::string& propertyName) {
  Require(propertyName);
  _document->At(_place).erase(propertyName);
}

void JsonMigrationObject::RenameProperty(const std::string& oldPropertyName,
                                         const std::string& newPropertyName) {
  // Without this check Add() would quietly keep the value already there and Remove() would then
  // lose the old one. The renamed member moves to the end of the object.
  if (Exists(newPropertyName)) throw PropertyAlreadyExistsMigrationException(newPropertyName, ToString());
  Add(newPropertyName, (*this)[oldPropertyName]);
  Remove(oldPropertyName);
}

std::string JsonMigrationObject::ToString() const { return Text(_document->At(_place)); }

std::string JsonMigrationObject::TextOfMember(const std::string& propertyName) const {
  Require(propertyName);
  return Text(Json{{propertyName, _document->At(_place)[propertyName]}});
}

std::string JsonMigrationObject::TextOf(const std::vector<JsonMigrationObject>& list) {
  std::string text = "[";
  // A size above 1 means that an item already follows the bracket; an empty list gives "[]".
  for (const JsonMigrationObject& item : list) text += (text.size() > 1 ? "," : "") + item.ToString();
  return text + "]";
}

}  // namespace varnholt
