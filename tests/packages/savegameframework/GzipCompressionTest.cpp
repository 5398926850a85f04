/*
 * Packs text and unpacks it again, and spoils packed text to see it refused. Compress gives Base64
 * around a block: four bytes of length, then the gzip data. The tests undo the Base64 to look at
 * single bytes or to change them, and wrap the result again before Decompress sees it.
 */
#include <gtest/gtest.h>

#include "packages/savegameframework/Base64.h"
#include "packages/savegameframework/GzipCompression.h"

namespace varnholt {
namespace {

TEST(GzipCompression, GivesBackWhatItTook) {
  std::string fleet;
  for (int i = 0; i < 1000; ++i) fleet += "{\"Ship\":\"Möwe\",\"Level\":" + std::to_string(i * i) + "}";
  const std::string packed = GzipCompression::Compress(fleet);
  EXPECT_LT(packed.size(), fleet.size() / 2);
  EXPECT_EQ(GzipCompression::Decompress(packed), fleet);
  EXPECT_EQ(GzipCompression::Compress(""), "");
}

TEST(GzipCompression, CountsBytesNotCharacters) {
  const std::string block = FromBase64(GzipCompression::Compress("Möwe"));
  // The ö takes two bytes in UTF-8, so four letters count as 5, lowest byte first. The explicit 6
  // keeps the string from ending at the first zero byte.
  EXPECT_EQ(block.substr(0, 6), std::string("\x05\0\0\0\x1f\x8b", 6));
}

TEST(GzipCompression, RefusesWhatIsNoSavegame) {
  const std::string good = FromBase64(GzipCompression::Compress("a savegame"));
  // The gzip data stays whole, but the length now claims 2147483647 bytes.
  const std::string huge = std::string("\xff\xff\xff\x7f", 4) + good.substr(4);
  const std::string damaged = good.substr(0, 4) + "XX" + good.substr(6);
  // QUJD is valid Base64 for ABC, three bytes and so too short even for the length.
  for (const std::string& text :
       {std::string("no base64!"), std::string("QUJD"), ToBase64(huge), ToBase64(damaged)})
    EXPECT_THROW(GzipCompression::Decompress(text), std::invalid_argument) << text;
}

TEST(Base64, FollowsTheStandard) {
  const std::pair<const char*, const char*> cases[] = {
      {"", ""}, {"f", "Zg=="}, {"fo", "Zm8="}, {"foo", "Zm9v"}, {"foobar", "Zm9vYmFy"}};
  for (const auto& [bytes, text] : cases) {
    EXPECT_EQ(ToBase64(bytes), text);
    EXPECT_EQ(FromBase64(text), bytes);
  }
}

}  // namespace
}  // namespace varnholt
