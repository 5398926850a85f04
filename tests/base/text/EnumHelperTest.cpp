#include <gtest/gtest.h>

#include "base/text/EnumHelper.h"

namespace varnholt {

enum class Sail : std::int32_t { Furled = 0, Set = 10, Torn = -1 };
template <>
inline constexpr EnumName<Sail> enumNames<Sail>[] = {
    {Sail::Furled, "Furled"}, {Sail::Set, "Set"}, {Sail::Torn, "Torn"}};

namespace {

TEST(EnumHelper, NamesValuesAndReadsThem) {
  using Sails = EnumHelper<Sail>;
  EXPECT_EQ(Sails::Length, 3u);
  for (const auto& [value, name] : Sails::Iterator) {
    EXPECT_EQ(Sails::NameOf(value), name);
    EXPECT_EQ(Sails::Parse(name), value);
  }
  EXPECT_EQ(Sails::NameOf(static_cast<Sail>(7)), "7");
  EXPECT_FALSE(Sails::Parse("set"));
}

}  // namespace
}  // namespace varnholt
