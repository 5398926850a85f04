#pragma once
#include <cstdint>
#include <string>

namespace varnholt {

// A number as people read it: at most 15 digits, so that what a computer adds behind them never shows, and
// halves go up. Written alike in every country.
class Decimal {
 public:
  explicit Decimal(double finite);

  int Exponent() const;              // 3 for thousands
  Decimal& MovePoint(int places);    // to the right
  Decimal& KeepDecimals(int count);  // behind the point
  Decimal& KeepDigits(int count);    // from the first one on
  Decimal& CutDigits(int count);     // the same without rounding up
  void AppendTo(std::string& text) const;
  // 1.2E+003, with at least so many decimals and digits of the exponent
  void AppendScientific(std::string& text, int decimals, int exponentDigits) const;

 private:
  struct Written {
    int count, shift;
  };
  Written Write(char* buffer) const;  // without the zeros at the end
  void Drop(int digits);

  bool _negative = false;
  std::uint64_t _digits = 0;  // times 10^_shift
  int _shift = 0;
};

}  // namespace varnholt
