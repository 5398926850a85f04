#pragma once
#include <filesystem>
#include <string>

#include "base/records/Table.h"
#include "engine/storage/RecordFile.h"

namespace varnholt {

// The balance tables, each by the type of its rows, and the numbers that need no table:
//   for (const ShipTypesEntity::Param& type : tables.GetEntity<ShipTypesEntity>().Params) …
//   const EnergyConfig energy = tables.GetConfig<EnergyConfig>();
class ImportEntityProvider {
 public:
  explicit ImportEntityProvider(std::filesystem::path folder) : _folder(std::move(folder)) {}

  // Both throw, naming the file and where it stands, when something is missing or wrong.
  template <class T>
  T GetEntity() const {
    const std::filesystem::path file = _folder / (std::string(T::kTable) + ".csv");
    return {TableFrom<typename T::Param>(ReadFile(file), file.string())};
  }
  template <Record T>
  T GetConfig() const {
    return ReadRecord<T>(_folder / (std::string(T::kConfig) + ".json"), JsonRules::Strict);
  }

 private:
  std::filesystem::path _folder;
};

}  // namespace varnholt
