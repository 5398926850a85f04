#include "packages/cloudsave/SavegameMetaDataDto.h"

namespace varnholt {

std::optional<SavegameMetaDataDto> SavegameMetaDataDto::Of(const CloudSaveHeadDto& head) {
  if (!head.SavegameExists) return SavegameMetaDataDto{};
  std::optional<SavegameMetaDataDto> read;
  try {
    ReadJson(head.MetaDataDto.MetaData, JsonRules::Lenient, &read,
             [](void* dto, Fields& f) { f.Value(*static_cast<std::optional<SavegameMetaDataDto>*>(dto)); });
  } catch (const std::exception&) {
    return {};
  }
  return read;
}

}  // namespace varnholt
