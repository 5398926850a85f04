/*
 * Builds the messages of failed migrations. The two property exceptions put the JSON text into the
 * message itself and also hand it to the base class, which keeps it for callers.
 */
#include "base/json/MigrationException.h"

#include <fmt/format.h>

namespace varnholt {

MigrationException::MigrationException(const std::string& message, std::string failingMigrationObject)
    : std::runtime_error(message), _failingMigrationObject(std::move(failingMigrationObject)) {}

std::string MigrationException::ToString() const {
  return fmt::format("MigrationFailure on {}: {}.", _failingMigrationObject, what());
}

// The JSON text is copied, not moved, into the base: it is also read for the message, and the
// order of the two arguments is unspecified. The name may be moved, since the base is finished
// before this member.
PropertyDoesNotExistMigrationException::PropertyDoesNotExistMigrationException(
    std::string missingPropertyName, std::string failingMigrationObject)
    : MigrationException(fmt::format("MigrationFailure: Can't find property \"{}\".\n{}", missingPropertyName,
                                     failingMigrationObject),
                         failingMigrationObject),
      _missingPropertyName(std::move(missingPropertyName)) {}

PropertyAlreadyExistsMigrationException::PropertyAlreadyExistsMigrationException(
    const std::string& propertyName, std::string failingMigrationObject)
    : MigrationException(fmt::format("MigrationFailure: Property already exists \"{}\".\n{}", propertyName,
                                     failingMigrationObject),
                         failingMigrationObject) {}

}  // namespace varnholt
