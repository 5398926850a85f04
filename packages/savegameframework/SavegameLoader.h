#pragma once
#include <filesystem>
#include <span>
#include <string>

#include "packages/savegameframework/LoadError.h"
#include "packages/savegameframework/Migration.h"
#include "packages/savegameframework/Savegame.h"

namespace varnholt {

// Turns stored savegames of any version into the text of a current one. Every failure is a LoadError.
class SavegameLoader {
 public:
  // Throws when a step on the way from version 1 to the current one is missing.
  SavegameLoader(std::int32_t currentVersion, std::span<const Migration> migrations);

  SavegameJsonObject LoadFile(const std::filesystem::path& file) const;
  SavegameJsonObject LoadText(const std::string& text) const;
  std::int32_t CurrentVersion() const { return _currentVersion; }

 private:
  void Migrate(JsonMigrationObject& savegame, std::int32_t version) const;
  std::int32_t _currentVersion;
  std::span<const Migration> _migrations;  // by number, from 2 on
};

}  // namespace varnholt
