#pragma once
#include <filesystem>
#include <string>

#include "base/records/Table.h"
#include "engine/storage/Files.h"

namespace varnholt {

// The balance tables, each by the type of its rows:
//   for (const ShipTypesEntity::Param& type : tables.GetEntity<ShipTypesEntity>().Params) …
class ImportEntityProvider {
 public:
  explicit ImportEntityProvider(std::filesystem::path folder) : _folder(std::move(folder)) {}

  // Throws, naming the file and where it stands, when a table is missing or wrong.
  template <class T>
  T GetEntity() const {
    const std::filesystem::path file = _folder / (std::string(T::kTable) + ".csv");
    return {TableFrom<typename T::Param>(ReadFile(file), file.string())};
  }

 private:
  std::filesystem::path _folder;
};

}  // namespace varnholt
