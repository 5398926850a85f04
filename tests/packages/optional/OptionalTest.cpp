#include <cmath>
#include <gtest/gtest.h>
#include <memory>
#include <set>
#include <string>

#include "base/errors/Exception.h"
#include "packages/optional/IOptional.h"

namespace varnholt {
namespace {

const auto ship = Optional::Of<std::string>("Gull");
const auto none = Optional::Empty<std::string>();

TEST(Optional, CallsOnlyWhatApplies) {
  std::string said;
  const auto name = [&](const std::string& name) { said += name; };
  const auto missing = [&] { said += "-"; };
  for (const auto& optional : {ship, none}) {
    optional.IfPresent(name).IfNotPresent(missing);
    optional.Apply(name, missing).Apply(nullptr, std::function<void()>());
    said += Optional::Match(
                optional, [](const std::string& s) { return s.size(); }, [] { return std::size_t(0); }) > 0
                ? "! "
                : "?";
  }
  EXPECT_EQ(said, "GullGull! --?");
  EXPECT_FALSE(none.Matches([](const std::string&) -> bool { throw "never asked"; }));
  EXPECT_TRUE(ship.Matches([](const std::string& s) { return s == "Gull"; }));
}

TEST(Optional, GoesByHowItWasThoughAnActionEmptiesItsPlace) {
  std::string said;
  IOptional<std::string> dock;
  const auto leave = [&](const std::string& name) {
    dock = {};
    said += name;
  };
  const auto missing = [&] { said += "-"; };
  dock = ship;
  dock.Apply(leave, missing);
  dock = ship;
  dock.IfPresent(leave).IfNotPresent(missing);
  EXPECT_EQ(said, "GullGull");
  dock.IfNotPresent([&] { dock = ship; }).IfPresent(leave);
  EXPECT_EQ(said, "GullGull");
}

TEST(Optional, BecomesAStandardOneByItselfAndBack) {
  const auto keep = [](std::optional<std::string> value) { return value; };
  const auto tell = [](IOptional<std::string> value) { return value; };
  EXPECT_EQ(keep(ship), "Gull");
  EXPECT_EQ(keep(none), std::nullopt);
  EXPECT_EQ(tell(keep(ship)), ship);
  EXPECT_EQ(tell(std::nullopt), none);
  EXPECT_EQ(WhereIsPresent<int>({Optional::Of(1), {}, Optional::Of(3)}), (std::vector{1, 3}));
}

TEST(Optional, AnswersWithSomethingElse) {
  const auto raft = [] { return std::string("raft"); };
  const auto never = []() -> std::string { throw "never asked"; };
  EXPECT_EQ(none.ValueOr("raft"), "raft");
  EXPECT_EQ(none.ValueOr(raft), "raft");
  EXPECT_EQ(ship.ValueOr(never), "Gull");
  EXPECT_FALSE(Optional::Empty<bool>().ValueOr([] { return false; })) << "a function is no yes";
  EXPECT_EQ(none.Alternatively(ship), ship);
  EXPECT_EQ(ship.Alternatively(none), ship);
  EXPECT_EQ(Optional::Select(ship, &std::string::size), Optional::Of<std::size_t>(4));
  EXPECT_EQ(Optional::Flatten(Optional::Of(none)), none);
  EXPECT_EQ(Optional::Flatten(Optional::Of(ship)), ship);
}

TEST(Optional, OnlyNullIsMissing) {
  EXPECT_TRUE(Optional::ToOptional(0).IsPresent());
  EXPECT_TRUE(Optional::ToOptional(false).IsPresent());
  EXPECT_TRUE(Optional::ToOptional(std::string()).IsPresent());
  EXPECT_TRUE(Optional::ToOptional(std::string_view()).IsPresent());
  EXPECT_TRUE(Optional::ToOptional(std::shared_ptr<int>()).IsNotPresent());
  EXPECT_TRUE(Optional::ToOptional(Exception()).IsNotPresent());
  EXPECT_TRUE(Optional::ToOptional(Exception::Make<int>(1)).IsPresent());
  EXPECT_TRUE(Optional::Select(ship, [](const auto&) { return std::shared_ptr<int>(); }).IsNotPresent());
  EXPECT_TRUE(Optional::Of(std::shared_ptr<int>()).IsPresent());  // asked for by name
}

TEST(Optional, ComparesByContent) {
  EXPECT_EQ(Optional::Of(std::nan("")), Optional::Of(std::nan("")));
  EXPECT_NE(Optional::Of(0), Optional::Empty<int>());
  const std::set<IOptional<int>> sorted{Optional::Of(2), Optional::Empty<int>(), Optional::Of(-5),
                                        Optional::Of(2)};
  std::string said;
  for (const auto& optional : sorted)
    said += optional.IsPresent() ? std::to_string(optional.ValueOr(0)) : "-";
  EXPECT_EQ(said, "--52");
  EXPECT_EQ(std::hash<IOptional<int>>()(Optional::Of(2)), std::hash<IOptional<int>>()(Optional::Of(2)));
}

}  // namespace
}  // namespace varnholt
