#include "base/records/Table.h"

#include <algorithm>
#include <charconv>

#include "base/records/RecordError.h"

namespace varnholt {
namespace {

std::vector<std::string> CellsOf(std::string_view line) {
  std::vector<std::string> cells(1);
  bool quoted = false;
  for (std::size_t i = 0; i < line.size(); ++i) {
    const char c = line[i];
    if (quoted && c == '"' && i + 1 < line.size() && line[i + 1] == '"') {
      cells.back() += line[++i];
    } else if (c == '"') {
      quoted = !quoted;
    } else if (c == ',' && !quoted) {
      cells.emplace_back();
    } else {
      cells.back() += c;
    }
  }
  return cells;
}

class TableReader final : public Fields {
 public:
  TableReader(const std::string& file, std::vector<std::string> columns)
      : Fields(true), _file(file), _columns(std::move(columns)), _asked(_columns.size()) {}

  void SetRow(std::size_t line, std::vector<std::string> cells) {
    _line = line;
    if (cells.size() != _columns.size())
      Fail("expected " + std::to_string(_columns.size()) + " cells, found " + std::to_string(cells.size()));
    _cells = std::move(cells);
  }
  void CheckColumns() {
    for (std::size_t i = 0; i < _columns.size(); ++i)
      if (!_asked[i]) Fail("column \"" + _columns[i] + "\" is unknown");
  }

  using Fields::Value;
  void Value(bool& value) override {
    if (Cell() != "0" && Cell() != "1") Expected("0 or 1");
    value = Cell() == "1";
  }
  void Value(std::int32_t& value) override { Number(value, "a whole number"); }
  void Value(std::int64_t& value) override { Number(value, "a whole number"); }
  void Value(float& value) override { Number(value, "a number"); }
  void Value(double& value) override { Number(value, "a number"); }
  void Value(std::string& value) override { value = Cell(); }
  void Value(JsonText&) override { Nested(); }

 private:
  const std::string& Cell() const { return _cells[_column]; }
  [[noreturn]] void Fail(const std::string& what) const {
    throw RecordError(_file + ", line " + std::to_string(_line) + ": " + what);
  }
  [[noreturn]] void Expected(const std::string& what) const {
    Fail("column \"" + _columns[_column] + "\": expected " + what + ", found \"" + Cell() + "\"");
  }
  template <class T>
  void Number(T& value, const char* what) {
    const char* end = Cell().data() + Cell().size();
    const auto [stop, error] = std::from_chars(Cell().data(), end, value);
    if (error != std::errc() || stop != end) Expected(what);
  }

  bool Open(const char* name) override {
    // Rows ask for their columns in the same order each time.
    const std::size_t next = _column + 1 < _columns.size() ? _column + 1 : 0;
    _column =
        _columns[next] == name
            ? next
            : static_cast<std::size_t>(std::find(_columns.begin(), _columns.end(), name) - _columns.begin());
    if (_column == _columns.size()) Fail(std::string("column \"") + name + "\" is missing");
    _asked[_column] = true;
    return true;
  }
  void Close() override {}
  [[noreturn]] void Nested() const { throw std::logic_error(_file + ": a table holds plain cells only"); }
  void OpenItem(std::size_t) override { Nested(); }
  void BeginRecord() override { Nested(); }
  void EndRecord() override {}
  std::size_t BeginList(std::size_t) override { Nested(); }
  void EndList() override {}
  bool Present(bool) override { return !Cell().empty(); }
  std::vector<std::string> Names() override { return {}; }
  std::int64_t NumberFrom(const std::string&) override { return 0; }

  std::string _file;
  std::vector<std::string> _columns, _cells;
  std::vector<bool> _asked;
  std::size_t _column = 0, _line = 1;
};

}  // namespace

void ReadTable(std::string_view text, const std::string& file, void* rows, void (*row)(void*, Fields&)) {
  std::size_t number = 0;
  const auto nextLine = [&] {
    const std::size_t end = std::min(text.find('\n'), text.size());
    std::string_view line = text.substr(0, end);
    text.remove_prefix(std::min(end + 1, text.size()));
    if (line.ends_with('\r')) line.remove_suffix(1);
    ++number;
    return line;
  };
  if (text.empty()) throw RecordError(file + ": the table is empty");
  TableReader reader(file, CellsOf(nextLine()));
  bool first = true;
  while (!text.empty()) {
    const std::string_view line = nextLine();
    if (line.empty()) continue;
    reader.SetRow(number, CellsOf(line));
    row(rows, reader);
    if (first) reader.CheckColumns();
    first = false;
  }
}

}  // namespace varnholt
