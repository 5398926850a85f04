#include "engine/storage/PlayerPrefsService.h"

#include <stdexcept>

namespace varnholt {

void PlayerPrefsService::SetInt(std::string_view key, std::int32_t value) {
  _preferences.Set(key, value);
  _preferences.Flush();
}

std::optional<std::string> PlayerPrefsService::Text(std::string_view key) const {
  if (!_preferences.Has(key)) return {};
  return _preferences.Text(key);
}

void PlayerPrefsService::SetText(std::string_view key, std::string value) {
  _preferences.Set(key, std::move(value));
  _preferences.Flush();
}

DateTime PlayerPrefsService::Moment(std::string_view key, DateTime fallback) const {
  const std::string text = _preferences.Text(key);
  if (text.size() < 2 || text.front() != '"' || text.back() != '"') return fallback;
  try {
    return DateTime::Parse(std::string_view(text).substr(1, text.size() - 2));
  } catch (const std::invalid_argument&) {
    return fallback;
  }
}

void PlayerPrefsService::SetMoment(std::string_view key, DateTime value) {
  _preferences.Set(key, '"' + value.ToIso() + '"');
}

}  // namespace varnholt
