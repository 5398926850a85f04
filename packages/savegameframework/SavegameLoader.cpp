#include "packages/savegameframework/SavegameLoader.h"

#include <fmt/format.h>
#include <optional>

#include "engine/storage/Files.h"
#include "packages/savegameframework/GzipCompression.h"
#include "packages/savegameframework/SavegameDto.h"

namespace varnholt {
namespace {

constexpr std::int32_t kFirstMigration = 2;

struct Version {
  std::int32_t Version = 0;
  void Tell(Fields& f) { f("Version", Version); }
};

std::int32_t VersionOf(const std::string& text) {
  std::optional<JsonMigrationObject> json;
  try {
    json.emplace(text);
  } catch (const std::exception& error) {
    throw LoadError(LoadErrorReason::JsonParsing,
                    fmt::format("Error when parsing JSON string: \r\n{}", error.what()), text);
  }
  std::string why;
  try {
    if (const std::int32_t version =
            json->Exists("Version") && !json->IsNull("Version") ? json->Get<std::int32_t>("Version") : 0)
      return version;
  } catch (const std::exception& error) {
    why = error.what();
  }
  throw LoadError(LoadErrorReason::NoVersion,
                  "The JObject did not contain any version information: \r\n" + why, json->ToString());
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

SavegameJsonObject SavegameLoader::LoadFile(const std::filesystem::path& file) const {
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

SavegameJsonObject SavegameLoader::LoadText(const std::string& text) const {
  if (text.size() > kLargestSavegame)
    throw LoadError(LoadErrorReason::JsonParsing, "The text is too long to be a savegame.");
  const std::int32_t version = VersionOf(text);
  if (version > _currentVersion)
    throw LoadError(
        LoadErrorReason::SavegameVersionTooHigh,
        fmt::format("Savegame version {} is too high to migrate. Max version: {}.", version, _currentVersion),
        text);
  return Migrate(Unpack({version, text}));
}

SavegameJsonObject SavegameLoader::Migrate(const SavegameJsonObject& savegame) const {
  std::optional<JsonMigrationObject> root;
  try {
    root.emplace(savegame.JsonString);
  } catch (const std::exception&) {
    throw LoadError(LoadErrorReason::JsonMigrationObjectCreation,
                    "Tried to migrate a savegame, but the JsonMigrationObject could not get created.\r\n");
  }
  try {
    if (!root->Exists("Data")) throw std::invalid_argument("Missing [Data] property");
    if (savegame.Version < kFirstMigration - 1) throw std::out_of_range("There is no such version");
    for (std::int32_t number = savegame.Version + 1; number <= _currentVersion; ++number) {
      _migrations[static_cast<std::size_t>(number - kFirstMigration)].Migrate(*root);
    }
    root->SetOrAdd("Version", _currentVersion);
  } catch (const std::exception& error) {
    throw LoadError(LoadErrorReason::MigrationError,
                    fmt::format("Migration failed while migrating from version {} to {}.\r\n{}\r\n",
                                savegame.Version, _currentVersion, error.what()),
                    root->ToString());
  }
  return {_currentVersion, root->ToString()};
}

}  // namespace varnholt
