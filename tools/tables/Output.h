#pragma once
#include <filesystem>
#include <string>
#include <vector>

#include "base/records/JsonRecord.h"
#include "base/records/Table.h"

namespace varnholt::tables {

// Writes the game's own records to the files that it reads them from.
class Output {
 public:
  explicit Output(std::filesystem::path folder) : _folder(std::move(folder)) {}

  template <class Entity>
  void Table(const std::vector<typename Entity::Param>& rows) const {
    Write(std::string(Entity::kTable) + ".csv", ToTable(rows));
  }
  template <Record T>
  void Config(const T& config) const {
    Write(std::string(T::kConfig) + ".json", ToJson(config) + '\n');
  }

 private:
  void Write(const std::string& file, const std::string& text) const;

  std::filesystem::path _folder;
};

// One function for each thing that the tables tell of, in a file of that name.
void WriteShips(const Output& output);
void WriteDocks(const Output& output);
void WriteBattles(const Output& output);
void WriteBattleRewards(const Output& output);
void WriteCaptains(const Output& output);
void WriteChests(const Output& output);
void WriteMissions(const Output& output);
void WriteTreasures(const Output& output);
void WriteVisits(const Output& output);
void WriteShop(const Output& output);
void WritePurchases(const Output& output);
void WriteNews(const Output& output);

}  // namespace varnholt::tables
