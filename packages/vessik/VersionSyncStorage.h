#pragma once
#include <vector>

#include "base/records/Fields.h"
#include "engine/storage/PreferenceStore.h"

namespace varnholt {

// Writes down each upload when it begins and forgets it when it ends: what is left here was cut off, perhaps
// in an earlier run.
class VersionSyncStorage {
 public:
  struct Pair {
    std::string Key, Value;  // the upload, and when it began; or when it ended, if it never began
  };
  explicit VersionSyncStorage(PreferenceStore& preferences);

  const std::vector<Pair>& CallPairs() const { return _record.CallPairs.List; }  // the oldest first
  std::int32_t TotalStartCount() const { return _record.TotalStartCount; }
  std::int32_t TotalEndCount() const { return _record.TotalEndCount; }
  void RegisterStart(const std::string& identifier);
  void RegisterEnd(const std::string& identifier);

 private:
  struct Pairs {
    Pairs() = default;  // so that nobody expects "List" to be told
    std::vector<Pair> List;
    void Tell(Fields& f) {
      for (Pair& pair : List) f(pair.Key.c_str(), pair.Value);
    }
  };
  struct Persistence {
    Pairs CallPairs;
    std::int32_t TotalStartCount = 0, TotalEndCount = 0;
    void Tell(Fields& f) {
      f("CallPairs", CallPairs);
      f("TotalStartCount", TotalStartCount);
      f("TotalEndCount", TotalEndCount);
    }
  };
  static Persistence Read(const std::string& text);
  void Put(const std::string& key, const std::string& value);
  void Write();

  PreferenceStore& _preferences;
  Persistence _record;
};

}  // namespace varnholt
