#include "platform/PlatformSettings.h"

#include "engine/storage/RecordFile.h"

namespace varnholt {

PlatformSettings PlatformSettings::Read(const std::filesystem::path& file) {
  if (!std::filesystem::exists(file)) return {};
  return ReadRecord<PlatformSettings>(file, JsonRules::Settings);
}

}  // namespace varnholt
