#pragma once
#include "packages/savegameframework/MetaDataSavegame.h"
#include "packages/vessik/CloudSaveHeadDto.h"

namespace varnholt {

// What travels beside an island, so that two can be compared without loading either.
struct SavegameMetaDataDto {
  std::string Id;
  std::int32_t Version = -1;
  DateTime CreatedAt, UpdatedAt;
  std::int64_t PlayTimeTicks = 0;
  IslandContents Contents = {};

  // Of a savegame that is played, or of the readable head of a packed one.
  template <class S>
  requires requires(const S& savegame) { savegame.MetaDataSavegame; }
  static SavegameMetaDataDto Of(const S& savegame) {
    const MetaDataSavegame about = savegame.MetaDataSavegame.value_or(MetaDataSavegame{});
    return {savegame.Id,        savegame.Version,    about.CreatedAtUtc,
            about.UpdatedAtUtc, about.PlayTimeTicks, about.Contents};
  }
  // Of the one in the cloud; without one the default.
  static std::optional<SavegameMetaDataDto> Of(const CloudSaveHeadDto& head) {
    return head.SavegameExists ? Read(head.MetaDataDto.MetaData) : SavegameMetaDataDto{};
  }
  static std::optional<SavegameMetaDataDto> Read(const std::string& json);  // nothing when it can't be read

  void Tell(Fields& f) {
    f("Id", Id);
    f("Version", Version);
    f("CreatedAt", CreatedAt);
    f("UpdatedAt", UpdatedAt);
    f("PlayTimeTicks", PlayTimeTicks);
    f(Contents);
  }
};

}  // namespace varnholt
