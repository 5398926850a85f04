#include <gtest/gtest.h>
#include <vector>

#include "base/collections/BinarySearchForClosest.h"

namespace varnholt {
namespace {

TEST(BinarySearchForClosest, FindsTheNearestRow) {
  const auto closest = [](std::vector<double> rows, double value) {
    return &BinarySearchForClosest(rows, value, std::identity()) - rows.data();
  };
  const std::pair<double, int> cases[] = {{5, 0},  {10, 0}, {15, 0}, {20, 1},
                                          {24, 1}, {25, 1}, {26, 2}, {35, 2}};
  for (const auto& [value, row] : cases) EXPECT_EQ(closest({10, 20, 30}, value), row) << value;
  EXPECT_EQ(closest({10, 20, 20, 20, 20, 20, 30}, 20), 3);
  EXPECT_EQ(closest({10}, 99), 0);
  EXPECT_THROW(closest({}, 1), std::out_of_range);
}

}  // namespace
}  // namespace varnholt
