#pragma once
#include <filesystem>
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "base/reactive/ReactiveProperty.h"

namespace varnholt {

// What the game says, by term, in every language it speaks: texts/en.csv, texts/de.csv, …
class Texts {
 public:
  // Throws, naming file and line, when a table is broken or lacks a term that another one has.
  explicit Texts(const std::filesystem::path& folder);
  const IReadOnlyReactiveProperty<std::string>& Language() const { return _language; }
  void SetLanguage(const std::string& code);  // one that is not there changes nothing
  std::vector<std::string> Languages() const;

  bool Has(std::string_view term) const { return _current->contains(term); }
  // The term itself where there is no text for it.
  std::string Get(std::string_view term) const;

 private:
  using Table = std::map<std::string, std::string, std::less<>>;
  std::map<std::string, Table> _tables;
  const Table* _current = nullptr;
  ReactiveProperty<std::string> _language;
};

}  // namespace varnholt
