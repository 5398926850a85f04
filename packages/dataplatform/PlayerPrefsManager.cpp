#include "packages/dataplatform/PlayerPrefsManager.h"

#include <fmt/format.h>
#include <stdexcept>

namespace varnholt {

PlayerPrefsManager::Text PlayerPrefsManager::GetString(const char* key) const {
  const std::string place = AddPrefix(key);
  return _preferences.Has(place) ? Text(_preferences.Text(place)) : std::nullopt;
}

void PlayerPrefsManager::SetSequenceNumber(std::optional<std::int32_t> number) {
  const std::string place = AddPrefix(kSequenceNumber);
  number ? _preferences.Set(place, *number) : _preferences.Delete(place);
}

PlayerPrefsManager::Time PlayerPrefsManager::GetDateTime(const char* key) const {
  try {
    return DateTime::Parse(GetString(key).value_or(""));
  } catch (const std::invalid_argument&) {
    return {};
  }
}

// With all seven decimals, as it has always stood there.
void PlayerPrefsManager::SetDateTime(const char* key, Time time) {
  if (!time) return _preferences.Delete(AddPrefix(key));
  SetString(key, fmt::format("{}.{:07}Z", time->ToIso().substr(0, 19), time->Ticks % TimeSpan::kPerSecond));
}

}  // namespace varnholt
