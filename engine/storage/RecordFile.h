#pragma once
#include "base/records/JsonRecord.h"
#include "base/records/RecordError.h"
#include "engine/storage/Files.h"

namespace varnholt {

// Throws, naming the file and the place in it, when something is wrong.
template <Record R>
R ReadRecord(const std::filesystem::path& file, JsonRules rules = JsonRules::Lenient) {
  try {
    return FromJson<R>(ReadFile(file), rules);
  } catch (const RecordError& error) {
    throw RecordError(file.string() + ": " + error.what());
  }
}

}  // namespace varnholt
