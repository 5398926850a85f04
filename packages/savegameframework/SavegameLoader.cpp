#include "packages/savegameframework/SavegameLoader.h"

#include <fmt/format.h>

#include "engine/storage/Files.h"
#include "packages/savegameframework/GzipCompression.h"
#include "packages/savegameframework/SavegameDto.h"

namespace varnholt {
namespace {

constexpr std::int32_t kFirstMigration = 2;

JsonMigrationObject Parse(const std::string& text) {
  try {
    return JsonMigrationObject(text);
  } catch (const std::exception& error) {
    throw LoadError(LoadErrorReason::JsonParsing,
                    fmt::format("Error when parsing JSON string: \r\n{}", error.what()), text);
  }
}

std::int32_t VersionOf(const JsonMigrationObject& savegame) {
  std::string why;
  try {
    if (const std::int32_t version = savegame.Exists("Version") && !savegame.IsNull("Version")
                                         ? savegame.Get<std::int32_t>("Version")
                                         : 0)
      return version;
  } catch (const std::exception& error) {
    why = error.what();
  }
  throw LoadError(LoadErrorReason::NoVersion,
                  "The JObject did not contain any version information: \r\n" + why, savegame.ToString());
}

}  // namespace

SavegameLoader::SavegameLoader(std::int32_t currentVersion, std::span<const Migration> migrations)
    : _currentVersion(currentVersion), _migrations(migrations) {
  for (std::int32_t number = kFirstMigration; number <= currentVersion; ++number) {
    const auto index = static_cast<std::size_t>(number - kFirstMigration);
    if (index >= migrations.size() || migrations[index].Number != number)
      throw std::logic_error(
          fmt::format("Not all Migration scripts where provided for the current version missing {}", number));
  }
}

JsonMigrationObject SavegameLoader::LoadFile(const std::filesystem::path& file) const {
  std::error_code unknown;  // whether it exists, and how large it is
  if (!exists(file, unknown) && !unknown)
    throw LoadError(LoadErrorReason::NoFile, "Could not find the savegame file.");
  if (const auto size = file_size(file, unknown); !unknown && size > kLargestSavegame)
    throw LoadError(LoadErrorReason::JsonParsing, "The savegame file is too large to be one.");
  std::string text;
  try {
    text = ReadFile(file);
  } catch (const std::exception& error) {
    throw ReadingError(error.what());
  }
  if (text.empty())
    throw LoadError(LoadErrorReason::EmptyJsonString, "The Json contained in the local file is empty.");
  return LoadText(text);
}

JsonMigrationObject SavegameLoader::LoadText(const std::string& text) const {
  if (text.size() > kLargestSavegame)
    throw LoadError(LoadErrorReason::JsonParsing, "The text is too long to be a savegame.");
  // The readable head may be damaged where nobody notices, what is packed can't: only its version counts.
  JsonMigrationObject savegame = Parse(Unpack(text));
  const std::int32_t version = VersionOf(savegame);
  if (version > _currentVersion)
    throw LoadError(
        LoadErrorReason::SavegameVersionTooHigh,
        fmt::format("Savegame version {} is too high to migrate. Max version: {}.", version, _currentVersion),
        text);
  Migrate(savegame, version);
  return savegame;
}

void SavegameLoader::Migrate(JsonMigrationObject& savegame, std::int32_t version) const {
  try {
    if (!savegame.Exists("Data")) throw std::invalid_argument("Missing [Data] property");
    if (version < kFirstMigration - 1) throw std::out_of_range("There is no such version");
    for (std::int32_t number = version + 1; number <= _currentVersion; ++number) {
      _migrations[static_cast<std::size_t>(number - kFirstMigration)].Migrate(savegame);
    }
    savegame.SetOrAdd("Version", _currentVersion);
  } catch (const std::exception& error) {
    throw LoadError(LoadErrorReason::MigrationError,
                    fmt::format("Migration failed while migrating from version {} to {}.\r\n{}\r\n", version,
                                _currentVersion, error.what()),
                    savegame.ToString());
  }
}

}  // namespace varnholt
