#pragma once

namespace varnholt::tables {

// To so many significant digits.
double Rounded(double x, int digits);
// A price or a cargo a person can read: three significant digits, whole numbers below 1000.
double Nice(double x, int digits = 3);

}  // namespace varnholt::tables
