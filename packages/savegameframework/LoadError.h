#pragma once
#include <cstdint>
#include <stdexcept>
#include <string>

namespace varnholt {

enum class LoadErrorReason : std::int32_t {
  Unknown = 0,
  SavegameVersionTooHigh = 1,
  NoFile = 2,
  JsonParsing = 3,
  JsonMigrationObjectCreation = 4,
  NoVersion = 5,
  SavegameCreationError = 6,
  MigrationError = 7,
  EmptyJsonString = 8
};
const char* NameOf(LoadErrorReason reason);

// Why a savegame can't be played.
class LoadError : public std::runtime_error {
 public:
  LoadError(LoadErrorReason reason, std::string description, std::string data = "")
      : std::runtime_error(description + "\r\n" + data),
        Reason(reason),
        Description(std::move(description)),
        Data(std::move(data)) {}
  std::string Text() const { return what(); }
  const LoadErrorReason Reason;
  const std::string Description, Data;
};

}  // namespace varnholt
