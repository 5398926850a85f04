#include "packages/vessik/VersionSyncStorage.h"

#include <algorithm>

#include "base/json/JsonMigrationObject.h"

namespace varnholt {
namespace {

constexpr const char* kPersistence = "ZudireZavod.Vessik.VersionSyncStorage";

std::string Mark(const char* prefix, std::int32_t count) { return prefix + ("_" + std::to_string(count)); }

}  // namespace

VersionSyncStorage::VersionSyncStorage(PreferenceStore& preferences)
    : _preferences(preferences), _record(Read(preferences.Text(kPersistence))) {}

// Where nobody can read it, the counting begins anew: the island doesn't depend on it.
VersionSyncStorage::Persistence VersionSyncStorage::Read(const std::string& text) {
  if (text.empty()) return {};
  try {
    auto record = FromJson<Persistence>(text);
    const JsonMigrationObject json(text);
    if (!json.Exists("CallPairs") || json.IsNull("CallPairs")) return record;
    const JsonMigrationObject pairs = json["CallPairs"];
    for (const std::string& key : pairs.Names())
      record.CallPairs.List.push_back({key, pairs.Get<std::string>(key)});
    return record;
  } catch (const std::exception&) {
    return {};
  }
}

void VersionSyncStorage::RegisterStart(const std::string& identifier) {
  ++_record.TotalStartCount;
  Put(identifier, Mark("START", _record.TotalEndCount));
}

void VersionSyncStorage::RegisterEnd(const std::string& identifier) {
  ++_record.TotalEndCount;
  if (std::erase_if(_record.CallPairs.List, [&](const Pair& pair) { return pair.Key == identifier; }))
    Write();
  else
    Put(Mark("END", _record.TotalStartCount), identifier);
}

void VersionSyncStorage::Put(const std::string& key, const std::string& value) {
  std::vector<Pair>& pairs = _record.CallPairs.List;
  const auto found = std::ranges::find(pairs, key, &Pair::Key);
  if (found == pairs.end())
    pairs.push_back({key, value});
  else
    found->Value = value;
  Write();
}

void VersionSyncStorage::Write() {
  _preferences.Set(kPersistence, ToJson(_record));
  _preferences.Flush();
}

}  // namespace varnholt
