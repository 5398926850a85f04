#pragma once
#include <filesystem>

namespace varnholt {

// Where the game keeps what must survive: savegame, preferences, backups. Only one running game may use it;
// two would write over each other's islands.
class DataFolder {
 public:
  // Makes the folder. Throws when it can't, or when another game holds it.
  explicit DataFolder(std::filesystem::path path);
  ~DataFolder();
  DataFolder(const DataFolder&) = delete;

  const std::filesystem::path& Path() const { return _path; }
  std::filesystem::path File(const std::string& name) const { return _path / name; }

  // $XDG_DATA_HOME/varnholt or ~/.local/share/varnholt
  static std::filesystem::path Default();

 private:
  std::filesystem::path _path;
  int _lock = -1;
};

}  // namespace varnholt
