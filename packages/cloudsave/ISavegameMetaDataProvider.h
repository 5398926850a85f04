#pragma once
#include <cstdint>
#include <string>

#include "packages/savegameframework/MetaDataSavegame.h"

namespace varnholt {

// What is known of an island without loading it. Where there is none, or it couldn't be read, the times are
// the start of year 1.
class ISavegameMetaDataProvider {
 public:
  virtual ~ISavegameMetaDataProvider() = default;
  virtual bool IsValid() const = 0;  // could be read
  virtual bool Exists() const = 0;
  virtual std::int32_t CloudSaveVersion() const = 0;  // counts its uploads
  virtual const std::string& Id() const = 0;
  virtual std::int32_t Version() const = 0;  // how the savegame is written
  virtual DateTime CreatedAt() const = 0;
  virtual DateTime UpdatedAt() const = 0;  // saved last
  virtual std::int64_t PlayTimeTicks() const = 0;
  virtual double PlayTimeSeconds() const = 0;
  virtual const IslandContents& Contents() const = 0;
  virtual std::string ToString() const = 0;  // for the log
};

}  // namespace varnholt
