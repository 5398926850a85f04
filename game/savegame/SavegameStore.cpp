#include "game/savegame/SavegameStore.h"

#include "base/json/JsonMigrationObject.h"
#include "base/records/JsonRecord.h"
#include "game/ClientVersion.h"
#include "game/savegame/Migrations.h"
#include "game/savegame/NewSavegame.h"
#include "packages/savegameframework/SavegameDto.h"

namespace varnholt {
namespace {

GameSavegame Read(const SavegameJsonObject& current, const GameSavegame& fresh) {
  try {
    // A section that was lost begins anew, and the rest of the island stays.
    JsonMigrationObject savegame(current.JsonString);
    savegame["Data"].AddMissing(JsonMigrationObject(ToJson(fresh.Data)));
    return FromJson<GameSavegame>(savegame.ToString());
  } catch (const std::exception& error) {
    throw LoadError(LoadErrorReason::SavegameCreationError,
                    std::string("Could not find the savegame file.\r\n") + error.what());
  }
}

}  // namespace

SavegameStore::SavegameStore(const std::filesystem::path& folder, Scheduler& scheduler, IPlayerPrefs& prefs,
                             IMVPLogger& log)
    : _scheduler(scheduler),
      _prefs(prefs),
      _log(log),
      _files(folder,
             [&log](const std::exception& error) { log.Error("[Savegame] {0}", std::string(error.what())); }),
      _loader(kSavegameVersion, AllMigrations()) {}

GameSavegame SavegameStore::Load(const std::filesystem::path& file) const {
  return Read(_loader.LoadFile(file), CreateNew());
}

GameSavegame SavegameStore::LoadByText(const std::string& text) const {
  GameSavegame savegame = Read(_loader.LoadText(text), CreateNew());
  // Nobody could play on an island without a single ship, and there would be no way back.
  if (savegame.Id.empty() || savegame.Data.ShipsPoolSavegame.ShipSavegames.empty())
    throw LoadError(LoadErrorReason::SavegameCreationError, "The savegame holds no island.", text);
  return savegame;
}

GameSavegame SavegameStore::CreateNew() const {
  return NewSavegame(_scheduler.UtcNow(), ClientVersion::Version, ClientVersion::Build);
}

GameSavegame SavegameStore::LoadLocal() {
  _files.Flush();  // what was just replaced must be read, not what stood there before
  GameSavegame savegame = LoadFirstGood();
  _prefs.SetSavegameId(savegame.Id);
  return savegame;
}

GameSavegame SavegameStore::LoadFirstGood() {
  while (_source != Source::New) {
    const bool isMain = _source == Source::Main;
    try {
      return Load(isMain ? _files.Main() : _files.Backup());
    } catch (const LoadError& error) {
      if (isMain && error.Reason == LoadErrorReason::NoFile && IsFirstStart()) {
        _source = Source::New;
        break;
      }
      if (isMain) _log.Error("{0} {1}", NameOf(error.Reason), error.Text());
      RefuseLoaded();
    }
  }
  return CreateNew();
}

bool SavegameStore::IsFirstStart() const {
  std::error_code unknown;  // whether there is one
  return _prefs.SavegameId().value_or("").empty() && !std::filesystem::exists(_files.Backup(), unknown) &&
         !unknown;
}

bool SavegameStore::RefuseLoaded() {
  _held.clear();
  if (_source == Source::New) return false;
  const bool wasMain = _source == Source::Main;
  _files.SetAside(wasMain ? _files.Main() : _files.Backup());
  _source = wasMain ? Source::Backup : Source::New;
  return true;
}

void SavegameStore::Save(const GameSavegame& savegame) { Write(_files.Main(), savegame); }
void SavegameStore::SaveBackup(const GameSavegame& savegame) { Write(_files.Backup(), savegame); }

void SavegameStore::Write(const std::filesystem::path& file, const GameSavegame& savegame) {
  _held[file] = [snapshot = SavegameSnapshot(savegame)] { return snapshot.Pack(); };
  if (!_holding) ReleaseWrites();
}

void SavegameStore::ReleaseWrites() {
  _holding = false;
  for (auto& [file, text] : std::exchange(_held, {})) {
    if (file == _files.Main()) _source = Source::Main;
    _files.Write(file, std::move(text));
  }
}

}  // namespace varnholt
