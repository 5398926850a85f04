#include <gtest/gtest.h>

#include "base/text/SameName.h"

namespace varnholt {
namespace {

TEST(SameName, HoweverItIsWritten) {
  for (const char* written : {"Änne", "änne", "ÄNNE", "A\u0308nne", "a\u0308nne"})
    EXPECT_TRUE(IsSameName(written, "Änne")) << written;
  for (const char* other : {"Anne", "Änn", "", "\xff"}) EXPECT_FALSE(IsSameName(other, "Änne")) << other;
}

}  // namespace
}  // namespace varnholt
