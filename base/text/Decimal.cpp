#include "base/text/Decimal.h"

#include <algorithm>
#include <array>
#include <charconv>
#include <cmath>

namespace varnholt {
namespace {

constexpr int kDigits = 15;
constexpr auto kPowers = [] {
  std::array<std::uint64_t, kDigits + 3> powers{1};
  for (std::size_t i = 1; i < powers.size(); ++i) powers[i] = powers[i - 1] * 10;
  return powers;
}();

int CountDigits(std::uint64_t number) {
  int count = 1;
  while (count < kDigits + 2 && number >= kPowers[count]) ++count;
  return count;
}

}  // namespace

Decimal::Decimal(double finite) : _negative(finite < 0) {
  if (finite == 0) return;
  char text[32];  // d.dddddddddddddde+xx
  const char* end =
      std::to_chars(text, text + sizeof text, std::abs(finite), std::chars_format::scientific, kDigits - 1)
          .ptr;
  _digits = static_cast<std::uint64_t>(text[0] - '0');
  for (int i = 2; i <= kDigits; ++i) _digits = _digits * 10 + static_cast<std::uint64_t>(text[i] - '0');
  const char* exponent = text + kDigits + 2;
  std::from_chars(exponent + (*exponent == '+'), end, _shift);
  _shift -= kDigits - 1;
}

int Decimal::Exponent() const { return _digits == 0 ? 0 : _shift + CountDigits(_digits) - 1; }

Decimal& Decimal::MovePoint(int places) {
  _shift += places;
  return *this;
}

void Decimal::Drop(int digits) {
  if (digits <= 0) return;
  _digits = digits > kDigits ? 0 : (_digits + kPowers[digits] / 2) / kPowers[digits];
  _shift += digits;
}

Decimal& Decimal::KeepDecimals(int count) {
  Drop(-_shift - count);
  return *this;
}

Decimal& Decimal::KeepDigits(int count) {
  Drop(CountDigits(_digits) - count);
  return *this;
}

Decimal& Decimal::CutDigits(int count) {
  const int beyond = CountDigits(_digits) - count;
  if (beyond <= 0) return *this;
  _digits /= kPowers[beyond];
  _shift += beyond;
  return *this;
}

Decimal::Written Decimal::Write(char* buffer) const {
  std::uint64_t digits = _digits;
  int shift = _shift;
  for (; digits != 0 && digits % 10 == 0; digits /= 10) ++shift;
  const char* end = std::to_chars(buffer, buffer + kDigits + 3, digits).ptr;
  return {static_cast<int>(end - buffer), digits == 0 ? 0 : shift};
}

void Decimal::AppendTo(std::string& text) const {
  char digits[kDigits + 3];
  const auto [count, shift] = Write(digits);
  if (_negative && _digits != 0) text += '-';
  if (shift >= 0) {
    text.append(digits, count).append(shift, '0');
  } else if (const int whole = count + shift; whole > 0) {
    text.append(digits, whole).append(1, '.').append(digits + whole, count - whole);
  } else {
    text.append("0.").append(-whole, '0').append(digits, count);
  }
}

void Decimal::AppendScientific(std::string& text, int decimals, int exponentDigits) const {
  char digits[kDigits + 3];
  const auto [count, shift] = Write(digits);
  if (_negative && _digits != 0) text += '-';
  text += digits[0];
  if (std::max(decimals, count - 1) > 0) text += '.';
  text.append(digits + 1, count - 1).append(std::max(0, decimals - count + 1), '0');
  const int exponent = shift + count - 1;
  const std::string number = std::to_string(std::abs(exponent));
  text.append(exponent < 0 ? "E-" : "E+");
  text.append(std::max(0, exponentDigits - static_cast<int>(number.size())), '0').append(number);
}

}  // namespace varnholt
