#include "packages/harbourserver/HarbourLedger.h"

#include <fmt/format.h>
#include <zlib.h>

#include "base/random/NewId.h"
#include "base/time/DateTime.h"

namespace varnholt {
namespace {

constexpr const char* kTables[] = {
    "CREATE TABLE IF NOT EXISTS players (id TEXT PRIMARY KEY, game TEXT, device TEXT, UNIQUE (game, device))",
    "CREATE TABLE IF NOT EXISTS accounts (game TEXT, provider TEXT, account TEXT, player TEXT,"
    " PRIMARY KEY (game, provider, account))",
    "CREATE TABLE IF NOT EXISTS switches (at TEXT, game TEXT, from_player TEXT, to_player TEXT)",
    "CREATE TABLE IF NOT EXISTS savegames (game TEXT, player TEXT, version INTEGER, modified_at TEXT, "
    "checksum TEXT,"
    " metadata TEXT, data TEXT, PRIMARY KEY (game, player))",
    "CREATE TABLE IF NOT EXISTS events (number INTEGER PRIMARY KEY AUTOINCREMENT, at TEXT, event TEXT)",
    "CREATE INDEX IF NOT EXISTS events_by_id ON events (json_extract(event, '$.EventId')) WHERE "
    "json_valid(event)",
    "CREATE TABLE IF NOT EXISTS keys (name TEXT PRIMARY KEY, key TEXT)",
};

std::string Now() { return DateTime::Now().ToIso(); }

// Whoever was killed before the answer came reports again: what stands there already isn't written twice.
constexpr const char* kReport =
    "INSERT INTO events (at, event) SELECT ?1, ?2 WHERE NOT EXISTS"
    " (SELECT 1 FROM events WHERE json_valid(event) AND json_extract(event, '$.EventId') ="
    " json_extract(iif(json_valid(?2), ?2, NULL), '$.EventId'))";

std::string CheckSumOf(const std::string& data) {
  return fmt::format("{:08x}", crc32_z(0, reinterpret_cast<const Bytef*>(data.data()), data.size()));
}

}  // namespace

HarbourLedger::HarbourLedger(const std::filesystem::path& folder) : _database(folder / "harbour.sqlite") {
  Change change(_database);
  for (const char* table : kTables) _database.Do(table);
  change.End();
}

std::string HarbourLedger::PlayerOf(const std::string& game, const std::string& device) {
  _database.Do("INSERT OR IGNORE INTO players (id, game, device) VALUES (?, ?, ?)", NewId(), game, device);
  Query player(_database, "SELECT id FROM players WHERE game = ? AND device = ?", game, device);
  player.Next();
  return player.Text(0);
}

std::string HarbourLedger::Link(const std::string& game, const std::string& player,
                                const std::string& provider, const std::string& account) {
  constexpr const char* kLink =
      "INSERT OR IGNORE INTO accounts (game, provider, account, player) SELECT ?1, ?2, ?3, iif(EXISTS"
      " (SELECT 1 FROM accounts WHERE game = ?1 AND provider = ?2 AND player = ?4), ?5, ?4)";
  _database.Do(kLink, game, provider, account, player, NewId());
  Query owner(_database, "SELECT player FROM accounts WHERE game = ? AND provider = ? AND account = ?", game,
              provider, account);
  owner.Next();
  return owner.Text(0);
}

void HarbourLedger::RecordSwitch(const std::string& game, const std::string& from, const std::string& to) {
  _database.Do("INSERT INTO switches (at, game, from_player, to_player) VALUES (?, ?, ?, ?)", Now(), game,
               from, to);
}

HarbourLedger::Savegame HarbourLedger::Head(const std::string& game, const std::string& player) {
  Query savegame(
      _database,
      "SELECT version, modified_at, checksum, metadata FROM savegames WHERE game = ? AND player = ?", game,
      player);
  if (!savegame.Next()) return {};
  return {savegame.Number(0), savegame.Text(1), savegame.Text(2), savegame.Text(3)};
}

std::string HarbourLedger::Load(const std::string& game, const std::string& player) {
  Query savegame(_database, "SELECT data FROM savegames WHERE game = ? AND player = ?", game, player);
  return savegame.Next() ? savegame.Text(0) : "";
}

std::optional<HarbourLedger::Savegame> HarbourLedger::Save(const std::string& game, const std::string& player,
                                                           const std::string& data,
                                                           const std::string& metaData,
                                                           std::optional<std::int64_t> expectedVersion) {
  Change change(_database);
  const std::int64_t version = Head(game, player).Version;
  if (expectedVersion.value_or(version) != version) return {};
  const Savegame saved{version + 1, Now(), CheckSumOf(data), metaData};
  _database.Do(
      "INSERT OR REPLACE INTO savegames (game, player, version, modified_at, checksum, metadata, data)"
      " VALUES (?, ?, ?, ?, ?, ?, ?)",
      game, player, saved.Version, saved.ModifiedAt, saved.CheckSum, metaData, data);
  change.End();
  return saved;
}

void HarbourLedger::Report(const std::vector<std::string>& events) {
  Change change(_database);
  const std::string now = Now();
  for (const std::string& event : events) _database.Do(kReport, now, event);
  _database.Do("DELETE FROM events WHERE number <= (SELECT max(number) FROM events) - ?", kKeptEvents);
  change.End();
}

std::string HarbourLedger::EventsKey() {
  _database.Do("INSERT OR IGNORE INTO keys (name, key) VALUES ('events', ?)", NewId());
  Query key(_database, "SELECT key FROM keys WHERE name = 'events'");
  key.Next();
  return key.Text(0);
}

}  // namespace varnholt
