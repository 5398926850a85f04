#include "platform/PlatformSettings.h"

#include "base/records/JsonRecord.h"
#include "base/records/RecordError.h"
#include "engine/storage/Files.h"

namespace varnholt {

PlatformSettings PlatformSettings::Read(const std::filesystem::path& file) {
  if (!std::filesystem::exists(file)) return {};
  try {
    return FromJson<PlatformSettings>(ReadFile(file), JsonRules::Settings);
  } catch (const RecordError& error) {
    throw RecordError(file.string() + ": " + error.what());
  }
}

}  // namespace varnholt
