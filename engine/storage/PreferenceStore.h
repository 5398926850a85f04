#pragma once
#include <cstdint>
#include <filesystem>
#include <map>
#include <string>
#include <string_view>
#include <variant>

namespace varnholt {

// The device's own small memory: numbers and texts by key. It lies beside the savegame and survives it, so a
// player who starts anew keeps the music off. What was not flushed is lost when the game is killed.
class PreferenceStore {
 public:
  explicit PreferenceStore(std::filesystem::path file);

  bool Has(std::string_view key) const { return _values.contains(key); }
  // The fallback also answers for a value of the other kind.
  std::int32_t Int(std::string_view key, std::int32_t fallback = 0) const;
  std::string Text(std::string_view key, std::string_view fallback = "") const;
  void Set(std::string_view key, std::int32_t value) { Put(key, value); }
  void Set(std::string_view key, std::string value) { Put(key, std::move(value)); }
  void Delete(std::string_view key);
  // To the disk, if anything changed. Where that fails, the next one tries again.
  void Flush();

 private:
  void Load();
  using Value = std::variant<std::int32_t, std::string>;
  void Put(std::string_view key, Value value);

  std::filesystem::path _file;
  std::map<std::string, Value, std::less<>> _values;
  bool _changed = false;
};

}  // namespace varnholt
