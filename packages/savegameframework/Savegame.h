#pragma once
#include <cstdint>
#include <optional>
#include <string>

#include "packages/savegameframework/MetaDataSavegame.h"

namespace varnholt {

// A savegame: who it is, how it is written, and the data of one game.
template <Record T>
struct Savegame {
  std::string Id;
  std::int32_t Version = 0;
  std::optional<varnholt::MetaDataSavegame> MetaDataSavegame;
  T Data;
  void Tell(Fields& f) {
    f("Id", Id);
    f("Version", Version);
    f("MetaDataSavegame", MetaDataSavegame);
    f("Data", Data);
  }
};

}  // namespace varnholt
