#include <gtest/gtest.h>

#include "base/text/Spelled.h"

namespace varnholt {
namespace {

TEST(Spelled, IsTheSameHoweverANameIsWritten) {
  for (const char* written : {"Änne", "änne", "ÄNNE", "A\u0308nne", "a\u0308nne"})
    EXPECT_EQ(Spelled(written), Spelled("Änne")) << written;
  EXPECT_NE(Spelled("Anne"), Spelled("Änne"));
  EXPECT_EQ(Spelled("\xff"), "\xff") << "nobody can read it, and nothing happens";
}

}  // namespace
}  // namespace varnholt
