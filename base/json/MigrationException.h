/*
 * Lets a failed migration carry the JSON text it failed on beside its message. Catching
 * MigrationException gets all three special cases, and ToString() gives the full report for each
 * of them.
 */
#pragma once
#include <stdexcept>
#include <string>

namespace varnholt {

// An old savegame that is not as its version should be.
class MigrationException : public std::runtime_error {
 public:
  MigrationException(const std::string& message, std::string failingMigrationObject);
  const std::string& FailingMigrationObject() const { return _failingMigrationObject; }  // its JSON text
  virtual std::string ToString() const;

 private:
  // A copy of the text, so it stays valid after the document has changed or gone.
  std::string _failingMigrationObject;
};

// Inherits the base's ToString(), which adds the JSON text that its own message need not contain.
class InvalidJsonTypeException : public MigrationException {
 public:
  using MigrationException::MigrationException;
};

class PropertyDoesNotExistMigrationException : public MigrationException {
 public:
  PropertyDoesNotExistMigrationException(std::string missingPropertyName, std::string failingMigrationObject);
  const std::string& MissingPropertyName() const { return _missingPropertyName; }
  // what() already holds the JSON text here; the base's version would print it twice.
  std::string ToString() const override { return what(); }

 private:
  std::string _missingPropertyName;
};

class PropertyAlreadyExistsMigrationException : public MigrationException {
 public:
  PropertyAlreadyExistsMigrationException(const std::string& propertyName,
                                          std::string failingMigrationObject);
  std::string ToString() const override { return what(); }
};

}  // namespace varnholt
