#pragma once
#include <filesystem>
#include <span>
#include <string>

#include "packages/savegameframework/LoadError.h"
#include "packages/savegameframework/Migration.h"

namespace varnholt {

// Opens stored savegames of any version as current ones. Every failure is a LoadError.
class SavegameLoader {
 public:
  // Throws when a step on the way from version 1 to the current one is missing.
  SavegameLoader(std::int32_t currentVersion, std::span<const Migration> migrations);

  JsonMigrationObject LoadFile(const std::filesystem::path& file) const;
  JsonMigrationObject LoadText(const std::string& text) const;

 private:
  void Migrate(JsonMigrationObject& savegame, std::int32_t version) const;

  std::int32_t _currentVersion;
  std::span<const Migration> _migrations;  // by number, from 2 on
};

}  // namespace varnholt
