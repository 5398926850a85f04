#include <gtest/gtest.h>

#include "game/shell/AppStoreHelper.h"
#include "game/shell/BuildInfoProvider.h"
#include "game/shell/ClientVersionService.h"
#include "game/shell/NativeDeviceId.h"
#include "game/shell/PackageVersion.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

TEST(PackageVersion, IsReadLeniently) {
  const std::pair<const char*, const char*> cases[] = {{"2.10.3", "2.10.3"},
                                                       {"2.10.3-preview.7", "2.10.3-preview.7"},
                                                       {"2.10.3-rc", "2.10.3-preview.0"},
                                                       {"2.x.3", "2.0.3"},
                                                       {"1.2.3-a-b", "1.2.3"},
                                                       {"2.10", "0.0.0-preview.0"},
                                                       {"", "0.0.0-preview.0"}};
  for (const auto& [text, read] : cases)
    EXPECT_EQ(PackageVersion::Parse(text).value_or(PackageVersion::Unknown()).ToString(), read) << text;
  EXPECT_TRUE(VersionOfPackage("com.zudirezavod.savegameframework"));
  EXPECT_FALSE(VersionOfPackage("com.zudirezavod"));
}

struct BuildFactsTest : testing::Test {
  const TestFolder folder;
  PreferenceStore preferences{folder / "preferences.json"};
};

TEST_F(BuildFactsTest, OnlyDebugBuildsPretendAnotherVersion) {
  const BuildKind debug{true}, release{false};
  BuildInfoProvider facts(debug, preferences);
  EXPECT_EQ(facts.Version(), ClientVersion::Version);
  facts.SetCheatVersion("9.9.9");
  EXPECT_EQ(facts.Version(), "9.9.9");
  EXPECT_EQ(BuildInfoProvider(release, preferences).Version(), ClientVersion::Version);
  facts.SetCheatVersion("");
  EXPECT_EQ(facts.Version(), ClientVersion::Version);

  EXPECT_FALSE(facts.IsReleaseBackend());
  facts.SetForceProduction(true);
  EXPECT_TRUE(facts.IsReleaseBackend());
  EXPECT_FALSE(facts.IsDevelopmentBackend());
}

TEST_F(BuildFactsTest, ThePlayerReadsOutVersionAndAccount) {
  const std::string build = std::string(" (") + ClientVersion::Build + ") ";
  const auto read = [&](const BuildKind& kind) {
    return ClientVersionService(kind, preferences).CompleteInfoFormatted();
  };
  EXPECT_EQ(read({false}), ClientVersion::Version + ("ar" + build));
  preferences.Set("ZudireZavod.Palomir.NubeloId", "N-7");
  EXPECT_EQ(read({true, RuntimePlatform::Ios}), ClientVersion::Version + ("id" + build) + "N-7");
  EXPECT_EQ(read({true, RuntimePlatform::Other}), ClientVersion::Version + ("zd" + build) + "N-7");
}

TEST_F(BuildFactsTest, TheDeviceKeepsItsId) {
  const std::string id = NativeDeviceId(preferences).GetNativeId();
  EXPECT_EQ(id.size(), 36u);
  PreferenceStore afterARestart(folder / "preferences.json");
  EXPECT_EQ(NativeDeviceId(afterARestart).GetNativeId(), id);
}

TEST(AppStoreHelper, EachPhoneHasAStoreOfItsOwn) {
  const struct {
    BuildKind build;
    std::string id, opened;
  } cases[] = {
      {{false, RuntimePlatform::Android},
       "com.zudirezavod.varnholt",
       "market://details?id=com.zudirezavod.varnholt"},
      {{false, RuntimePlatform::Ios}, "id1000000001", "itms-apps://app/id1000000001"},
      {{false, RuntimePlatform::Other}, "Varnholt - Editor", ""},
      {{true, RuntimePlatform::Ios, true}, "Varnholt - Editor", ""},
  };
  for (const auto& c : cases) {
    AddressOpener addresses{std::vector<std::string>{}};
    AppStoreHelper::OpenPlatformStore(c.build, addresses);
    EXPECT_EQ(AppStoreHelper::AppStoreId(c.build), c.id);
    EXPECT_EQ(addresses.Last(), c.opened);
  }
  AddressOpener computer{std::vector<std::string>{"true"}};
  AppStoreHelper::OpenPlatformStore(cases[0].build, computer);
  EXPECT_EQ(computer.Last(), WebLinks::Stores);
}

}  // namespace
}  // namespace varnholt
