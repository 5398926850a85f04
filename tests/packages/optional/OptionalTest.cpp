#include <cmath>
#include <gtest/gtest.h>
#include <memory>

#include "packages/optional/IOptional.h"

namespace varnholt {
namespace {

TEST(Optional, CallsOnlyWhatApplies) {
  std::string said;
  const auto ship = Optional::Of<std::string>("Gull");
  const auto none = Optional::Empty<std::string>();
  for (const auto& optional : {ship, none})
    optional.IfPresent([&](const std::string& name) { said += name; }).IfNotPresent([&] { said += "-"; });
  EXPECT_EQ(said, "Gull-");
  EXPECT_EQ(none.ValueOr("raft"), "raft");
  EXPECT_EQ(ship.ValueOr([]() -> std::string { throw 1; }), "Gull");
  EXPECT_EQ(none.Alternatively(ship), ship);
  EXPECT_FALSE(none.Matches([](const std::string&) { return true; }));
}

TEST(Optional, OnlyNullIsMissing) {
  EXPECT_TRUE(Optional::ToOptional(0).IsPresent());
  EXPECT_TRUE(Optional::ToOptional(std::shared_ptr<int>()).IsNotPresent());
  EXPECT_TRUE(Optional::Select(Optional::Of(1), [](int) { return std::shared_ptr<int>(); }).IsNotPresent());
  EXPECT_EQ(Optional::Flatten(Optional::Of(Optional::Of(3))), Optional::Of(3));
}

TEST(Optional, ComparesByContent) {
  EXPECT_EQ(Optional::Of(std::nan("")), Optional::Of(std::nan("")));
  EXPECT_NE(Optional::Of(0), Optional::Empty<int>());
  EXPECT_LT(Optional::Empty<int>(), Optional::Of(-5));
}

}  // namespace
}  // namespace varnholt
