#pragma once
#include <cstdint>
#include <optional>
#include <string>

#include "base/records/JsonRecord.h"
#include "packages/savegameframework/MetaDataSavegame.h"
#include "packages/savegameframework/Savegame.h"

namespace varnholt {

// How a savegame is stored and sent: readable head, packed contents.
struct SavegameDto {
  std::string Id;
  std::int32_t Version = 0;
  std::optional<varnholt::MetaDataSavegame> MetaDataSavegame;
  std::string Data;  // packed
  void Tell(Fields& f) {
    f("Id", Id);
    f("Version", Version);
    f("MetaDataSavegame", MetaDataSavegame);
    f("Data", Data);
  }
};

// A savegame on its way to a file or further. Taking it is quick, so that no frame is missed; packing it can
// happen elsewhere.
class SavegameSnapshot {
 public:
  template <Record T>
  SavegameSnapshot(const Savegame<T>& savegame) : _text(ToJson(savegame)) {
    _head.Id = savegame.Id;
    _head.Version = savegame.Version;
    _head.MetaDataSavegame = savegame.MetaDataSavegame;
  }
  const SavegameDto& Head() const { return _head; }  // without the contents
  std::string Pack() const;                          // as it is stored and sent

 private:
  SavegameDto _head;
  std::string _text;
};

// The savegame's own text. One that is not packed comes back as it is; whether it is any good shows later.
std::string Unpack(const std::string& stored);

}  // namespace varnholt
