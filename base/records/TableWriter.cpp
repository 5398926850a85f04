#include <fmt/format.h>
#include <stdexcept>

#include "base/records/Table.h"

namespace varnholt {
namespace {

class TableWriter final : public Fields {
 public:
  TableWriter() : Fields(false) {}

  using Fields::Value;
  void Value(bool& value) override { cells += value ? '1' : '0'; }
  void Value(std::int32_t& value) override { cells += fmt::to_string(value); }
  void Value(std::int64_t& value) override { cells += fmt::to_string(value); }
  void Value(float& value) override { cells += fmt::to_string(value); }
  void Value(double& value) override { cells += fmt::to_string(value); }
  void Value(std::string& value) override { cells += Quoted(value); }
  void Value(JsonText&) override { Nested(); }

  std::string columns, cells;  // of one row, each with a comma behind it

 private:
  static std::string Quoted(const std::string& value) {
    if (value.find_first_of(",\"") == std::string::npos) return value;
    std::string quoted = "\"";
    for (const char c : value) quoted += c == '"' ? "\"\"" : std::string(1, c);
    return quoted + '"';
  }

  bool Open(const char* name) override {
    columns += std::string(name) + ',';
    return true;
  }
  void Close() override { cells += ','; }
  [[noreturn]] static void Nested() { throw std::logic_error("a table holds plain cells only"); }
  void OpenItem(std::size_t) override { Nested(); }
  void BeginRecord() override { Nested(); }
  void EndRecord() override {}
  std::size_t BeginList(std::size_t) override { Nested(); }
  void EndList() override {}
  bool Present(bool present) override { return present; }
  std::vector<std::string> Names() override { return {}; }
  std::int64_t NumberFrom(const std::string&) override { return 0; }
};

}  // namespace

void WriteTable(std::string& text, const void* rows, std::size_t count,
                void (*row)(const void*, std::size_t, Fields&)) {
  for (std::size_t i = 0; i < count; ++i) {
    TableWriter writer;
    row(rows, i, writer);
    writer.columns.back() = writer.cells.back() = '\n';
    if (i == 0) text += writer.columns;
    text += writer.cells;
  }
}

}  // namespace varnholt
