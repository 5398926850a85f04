/*
 * Holds the texts by language and term and looks terms up in the current language. The constructor
 * reads each .csv file of the folder into a table named after the file, checks the tables against
 * English and selects English, so Get and Has find a table selected. SetLanguage switches the
 * table together with the decimal point of NumberFormatter.
 */
#include "engine/text/Texts.h"

#include <fmt/format.h>
#include <stdexcept>

#include "base/reactive/CallbackScope.h"
#include "base/records/Table.h"
#include "base/text/NumberFormatter.h"
#include "engine/storage/Files.h"

namespace varnholt {
namespace {

struct Row {
  std::string Term, Text;
  void Tell(Fields& f) {
    f("Term", Term);
    f("Text", Text);
  }
};

std::string Lacks(const std::string& language, std::string_view term) {
  return fmt::format("texts/{}.csv lacks the term \"{}\"", language, term);
}

}  // namespace

Texts::Texts(const std::filesystem::path& folder) {
  for (const auto& entry : std::filesystem::directory_iterator(folder)) {
    if (entry.path().extension() != ".csv") continue;
    const std::string file = "texts/" + entry.path().filename().string();
    Table& table = _tables[entry.path().stem()];
    for (Row& row : TableFrom<Row>(ReadFile(entry.path()), file))
      if (!table.emplace(row.Term, std::move(row.Text)).second)
        throw std::runtime_error(file + ": the term \"" + row.Term + "\" stands there twice");
  }
  const auto english = _tables.find("en");
  if (english == _tables.end()) throw std::runtime_error("texts/en.csv is missing");
  // English sets the terms: a table that lacks one of them ends the loading.
  for (const auto& [code, table] : _tables)
    for (const auto& [term, text] : english->second)
      if (!table.contains(term)) throw std::runtime_error(Lacks(code, term));
  SetLanguage("en");
}

void Texts::SetLanguage(const std::string& code) {
  const auto table = _tables.find(code);
  if (table == _tables.end()) return;
  // Points into `_tables`, which the methods after the constructor leave unchanged.
  _current = &table->second;
  const auto point = _current->find("DecimalPoint");
  NumberFormatter::DecimalPoint = point == _current->end() ? '.' : point->second.at(0);
  // Comes last, so whoever reacts to the new language already finds its table and decimal point in
  // place.
  _language.Set(code);
}

std::vector<std::string> Texts::Languages() const {
  std::vector<std::string> codes;
  for (const auto& [code, table] : _tables) codes.push_back(code);
  return codes;
}

std::string Texts::Get(std::string_view term) const {
  const auto text = _current->find(term);
  if (text != _current->end()) return text->second;
  CallbackScope::Report(
      std::make_exception_ptr(TranslationKeyMissingException(Lacks(_language.Value(), term))));
  return std::string(term);
}

}  // namespace varnholt
