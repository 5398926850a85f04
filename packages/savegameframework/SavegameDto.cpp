#include "packages/savegameframework/SavegameDto.h"

#include "base/text/StringExtensions.h"
#include "packages/savegameframework/GzipCompression.h"

namespace varnholt {

std::string SavegameSnapshot::Pack() const {
  SavegameDto packed = _head;
  packed.Data = GzipCompression::Compress(_text);
  return ToJson(packed);
}

namespace {

// Only the contents are read: they repeat what the readable head says, which may be damaged.
struct Packed {
  std::string Data;
  void Tell(Fields& f) { f("Data", Data); }
};

}  // namespace

std::string Unpack(const std::string& stored) {
  try {
    const auto packed = FromJson<Packed>(stored);
    return IsBlank(packed.Data) ? stored : GzipCompression::Decompress(packed.Data);
  } catch (const std::exception&) {
    return stored;
  }
}

}  // namespace varnholt
