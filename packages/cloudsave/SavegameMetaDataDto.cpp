#include "packages/cloudsave/SavegameMetaDataDto.h"

namespace varnholt {

std::optional<SavegameMetaDataDto> SavegameMetaDataDto::Read(const std::string& json) {
  std::optional<SavegameMetaDataDto> read;
  try {
    ReadJson(json, JsonRules::Lenient, &read,
             [](void* dto, Fields& f) { f.Value(*static_cast<std::optional<SavegameMetaDataDto>*>(dto)); });
  } catch (const std::exception&) {
    return {};
  }
  return read;
}

}  // namespace varnholt
