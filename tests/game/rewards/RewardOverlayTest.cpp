#include "game/balance/ImportEntityProvider.h"
#include "game/fleet/ships/ShipSpritesConfig.h"
#include "game/idle/IdleCashPanelView.h"
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/rewards/RewardsInstaller.h"
#include "tests/support/ExpectErrors.h"
#include "tests/support/PanelsOnScreen.h"

namespace varnholt {
namespace {

constexpr const char* kOverlay = "RewardOverlayPanelView";

class RewardOverlayTest : public PanelsOnScreen {
 protected:
  RewardOverlayTest() {
    _game.Single<IdleCashPanelView>();
    _game.Single<ImportEntityProvider>(_assets.Folder("tables"));
    _game.Single<ShipSpritesConfig>();
    InstallRewards(_game);
    InstallRewardViews(_game);
    Start();
  }
  void Announce(const char* title, RewardOverlayType type = RewardOverlayType::SimpleReward) {
    _game.Get<IRewardOverlayTrigger>().ShowOverlay().OnNext({type, "icon_gem", title, "", ""});
  }
  std::string Title() { return Sees(kOverlay) ? Reads("RewardOverlayPanelView/Title") : ""; }
  void TapAway() {
    Wait(0.8);
    Tap("TapToClose");
  }
};

TEST_F(RewardOverlayTest, ShowsOneRewardAfterTheOther) {
  for (const char* title : {"first", "second", "third"}) Announce(title);
  for (const char* title : {"first", "second", "third"}) {
    EXPECT_EQ(Title(), title);
    EXPECT_EQ(Reads("TapToText"), "Tap to continue");
    TapAway();
    Wait(0.12);
    EXPECT_EQ(Title(), "") << "the screen is free for a moment";
    Wait(0.1);
  }
  EXPECT_EQ(Title(), "");
  Announce("fourth");
  EXPECT_EQ(Title(), "fourth");
}

TEST_F(RewardOverlayTest, CannotBeTappedAwayUnseen) {
  Announce("gem");
  Wait(0.5);
  Tap("TapToClose");
  Wait(0.15);
  EXPECT_EQ(Title(), "gem");
  TapAway();
  Wait(0.15);
  EXPECT_EQ(Title(), "");
}

TEST_F(RewardOverlayTest, WaitsUntilThePlayerHasTheIdleCash) {
  auto& panels = _game.Get<PanelManagementService>();
  auto& idleCash = _game.Get<IdleCashPanelView>();
  panels.OpenPanel(idleCash, false);
  Announce("gem");
  Wait(2);
  EXPECT_EQ(Title(), "");
  panels.ClosePanel(idleCash);
  Wait(0.15);
  EXPECT_EQ(Title(), "");
  Wait(0.1);
  EXPECT_EQ(Title(), "gem");
}

TEST_F(RewardOverlayTest, NothingIsLargerThanWhatWasPaidFor) {
  const auto area = [this](RewardOverlayType type, const char* sprite) {
    _game.Get<IRewardOverlayTrigger>().ShowOverlay().OnNext({type, sprite, "title"});
    Wait(2);
    const Node& item = *_engine.stage.Find("PanelRoot/Item");
    const Vec2 size = item.Size() * item.Scale().x;
    Tap("TapToClose");
    Wait(0.4);
    return size.x * size.y;
  };
  const float flask = area(RewardOverlayType::SimpleReward, "icon_energy");
  for (const char* bought : {"offer_starter", "offer_double", "offer_quiet", "offer_night", "gems_1"})
    EXPECT_GT(area(RewardOverlayType::Purchase, bought), flask) << bought;
}

// All come to life within seconds, whatever their features give them.
TEST_F(RewardOverlayTest, EveryKindHasItsLook) {
  using enum RewardOverlayType;
  const CaptainRewardOverlayDto hired{{"captain_8", "Pia", "ability_speed"}, "Speed +10%"};
  const CaptainRankRewardOverlayDto risen{
      {"captain_8", "Pia", "ability_speed"}, "one star", "two stars", "+10%", "+20%", 20, 30};
  for (const auto& [type, content, part] :
       std::initializer_list<std::tuple<RewardOverlayType, RewardOverlayDto::Content, const char*>>{
           {SimpleReward, "icon_gem", "Item"},
           {Purchase, "gems_4", "Item"},
           {SimpleUnlockReward, "icon_gem", "Item"},
           {InstantCashShip, {}, "Item"},
           {AdBoost, {}, "Item"},
           {EnergyAd, "icon_energy", "Item"},
           {AutomationEnabled, {}, "Template"},
           {RouteSelectionEnabled, {}, "Item"},
           {ShipBattlesEnabled, {}, "After"},
           {ShopUnlocked, {}, "After"},
           {AdBoostUnlocked, {}, "After"},
           {BlueprintUnlocked, 5, "Template/Ship"},
           {BoostCardsUnlocked, {}, "After"},
           {BoostCardAcquired, "artifact_compass", "Portrait"},
           {CaptainUnlocked, hired, "AbilityDescription"},
           {CaptainRankUp, risen, "MaxLevel"},
           {CaptainsBuildingUnlocked, {}, "After"}}) {
    SCOPED_TRACE(static_cast<int>(type));
    _game.Get<IRewardOverlayTrigger>().ShowOverlay().OnNext({type, content, "title"});
    Wait(2.5);
    EXPECT_TRUE(Sees(std::string("PanelRoot/") + part));
    EXPECT_FALSE(Sees("Lock")) << "it is free";
    if (type == CaptainRankUp) {
      EXPECT_EQ(Reads("Stars"), "two stars");
    }
    Tap("TapToClose");
    Wait(0.4);
  }
}

TEST_F(RewardOverlayTest, OneThatCannotBeShownDoesNotHoldTheOthersBack) {
  const ExpectErrors errors;
  Announce("nothing", static_cast<RewardOverlayType>(1));
  EXPECT_EQ(errors.Texts().size(), 1u);
  Announce("gem");
  EXPECT_EQ(Title(), "gem");
}

}  // namespace
}  // namespace varnholt
