#include <gtest/gtest.h>
#include <memory>
#include <stdexcept>

#include "base/collections/LazyValue.h"

namespace varnholt {
namespace {

TEST(LazyValue, IsMadeOnceAndTriedAgainAfterAFailure) {
  int calls = 0;
  const auto held = std::make_shared<int>();
  const LazyValue<int> value([&calls, held] {
    if (++calls == 1) throw std::runtime_error("not yet");
    return 0;
  });
  EXPECT_EQ(calls, 0);
  EXPECT_THROW(value.Value(), std::runtime_error);
  EXPECT_EQ(value.Value(), 0);
  EXPECT_EQ(value.Value(), 0);
  EXPECT_EQ(calls, 2);
  EXPECT_EQ(held.use_count(), 1);
}

TEST(LazyDictionary, MakesEachValueOnceEvenFromOneAnother) {
  int calls = 0;
  LazyDictionary<int, std::int64_t>* all = nullptr;
  LazyDictionary<int, std::int64_t> fibonacci([&](int n) {
    ++calls;
    return n < 2 ? n : (*all)[n - 1] + (*all)[n - 2];
  });
  all = &fibonacci;
  EXPECT_EQ(fibonacci[50], 12586269025);
  EXPECT_EQ(fibonacci[49], 7778742049);
  EXPECT_EQ(calls, 51);
}

}  // namespace
}  // namespace varnholt
