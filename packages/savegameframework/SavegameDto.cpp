#include "packages/savegameframework/SavegameDto.h"

#include "packages/savegameframework/GzipCompression.h"

namespace varnholt {

std::string SavegameSnapshot::Pack() const {
  SavegameDto packed = _head;
  packed.Data = GzipCompression::Compress(_text);
  return ToJson(packed);
}

SavegameJsonObject Unpack(SavegameJsonObject stored) {
  try {
    const auto packed = FromJson<SavegameDto>(stored.JsonString);
    if (packed.Data.find_first_not_of(" \t\r\n") == std::string::npos) return stored;
    return {packed.Version, GzipCompression::Decompress(packed.Data)};
  } catch (const std::exception&) {
    return stored;
  }
}

}  // namespace varnholt
