#include "engine/storage/PreferenceStore.h"

#include <nlohmann/json.hpp>

#include "base/logging/LogConsole.h"
#include "engine/storage/Files.h"

namespace varnholt {

PreferenceStore::PreferenceStore(std::filesystem::path file) : _file(std::move(file)) {
  // A damaged file must not keep anybody from playing. But it also says who the player is: where the disk
  // doesn't give it, it may be whole, and stays as it is.
  try {
    Load();
  } catch (const std::exception& error) {
    LogConsole::WriteError(error.what(), {});
    _file.clear();
  }
}

void PreferenceStore::Load() {
  if (!std::filesystem::exists(_file)) return;
  const auto stored = nlohmann::json::parse(ReadFile(_file), nullptr, /*allow_exceptions=*/false);
  if (!stored.is_object()) {
    MoveFile(_file, _file.string() + ".damaged");  // kept for whoever wants to look
    return;
  }
  for (const auto& [key, value] : stored.items()) {
    if (value.is_number_integer()) {
      _values[key] = value.get<std::int32_t>();
    } else if (value.is_string()) {
      _values[key] = value.get<std::string>();
    }
  }
}

std::int32_t PreferenceStore::Int(std::string_view key, std::int32_t fallback) const {
  const auto at = _values.find(key);
  const auto* number = at == _values.end() ? nullptr : std::get_if<std::int32_t>(&at->second);
  return number ? *number : fallback;
}

std::string PreferenceStore::Text(std::string_view key, std::string_view fallback) const {
  const auto at = _values.find(key);
  const auto* text = at == _values.end() ? nullptr : std::get_if<std::string>(&at->second);
  return text ? *text : std::string(fallback);
}

void PreferenceStore::Put(std::string_view key, Value value) {
  const auto at = _values.find(key);
  if (at != _values.end() && at->second == value) return;
  _values.insert_or_assign(std::string(key), std::move(value));
  _changed = true;
}

void PreferenceStore::Delete(std::string_view key) {
  const auto at = _values.find(key);
  if (at == _values.end()) return;
  _values.erase(at);
  _changed = true;
}

void PreferenceStore::Flush() {
  if (!_changed || _file.empty()) return;
  nlohmann::json stored = nlohmann::json::object();
  for (const auto& entry : _values)
    std::visit([&](const auto& value) { stored[entry.first] = value; }, entry.second);
  try {
    WriteFile(_file, stored.dump(1, '\t', false, nlohmann::json::error_handler_t::replace));
    _changed = false;
  } catch (const std::exception& error) {
    LogConsole::WriteError(error.what(), {});
  }
}

}  // namespace varnholt
