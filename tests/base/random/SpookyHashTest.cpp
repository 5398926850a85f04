#include <gtest/gtest.h>

#include "base/random/SpookyHash.h"

namespace varnholt {
namespace {

// The values that its author publishes for bytes 128, 129, …: players would change groups with any other.
TEST(SpookyHash, IsTheSameEverywhere) {
  constexpr std::pair<std::size_t, std::uint32_t> known[] = {
      {0, 0x6BF50919}, {1, 0x70DE1D26},  {4, 0x8223B279},  {8, 0xEE193982},
      {9, 0x54F86F29}, {12, 0x5F23D1DA}, {13, 0x1ED9F474}, {191, 0xE13D9E19}};
  for (const auto& [length, expected] : known) {
    std::string text;
    while (text.size() < length) text.push_back(static_cast<char>(text.size() + 128));
    EXPECT_EQ(static_cast<std::uint32_t>(SpookyHash(text).High), expected) << length;
  }
}

}  // namespace
}  // namespace varnholt
