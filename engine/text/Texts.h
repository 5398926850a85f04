#pragma once
#include <filesystem>
#include <map>
#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

#include "base/reactive/ReactiveProperty.h"

namespace varnholt {

// A term that no table has. It is reported, and the player reads the term itself.
class TranslationKeyMissingException : public std::runtime_error {
 public:
  using std::runtime_error::runtime_error;
};

// What the game says, by term, in every language it speaks: texts/en.csv, texts/de.csv, …
class Texts {
 public:
  // Throws, naming file and line, when a table is broken or lacks a term that another one has.
  explicit Texts(const std::filesystem::path& folder);
  const IReadOnlyReactiveProperty<std::string>& Language() const { return _language; }
  void SetLanguage(const std::string& code);  // one that is not there changes nothing
  std::vector<std::string> Languages() const;

  bool Has(std::string_view term) const { return _current->contains(term); }
  std::string Get(std::string_view term) const;

 private:
  using Table = std::map<std::string, std::string, std::less<>>;
  std::map<std::string, Table> _tables;
  const Table* _current = nullptr;
  ReactiveProperty<std::string> _language;
};

}  // namespace varnholt
