#pragma once

namespace varnholt {

// What stands around an island on its way to the server and back.
struct HeaderConstants {
  static constexpr const char *HeaderSavegameVersion = "X-Savegame-Version",
                              *HeaderLastModifiedAt = "X-Savegame-Last-Modified",
                              *HeaderCheckSum = "X-Savegame-Checksum",
                              *HeaderMetaData = "X-Savegame-Metadata";
};

}  // namespace varnholt
