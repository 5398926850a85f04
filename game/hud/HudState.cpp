#include "game/hud/HudState.h"

#include <map>

namespace varnholt {
namespace {

constexpr HudState kOver, kUnder{HudStateItem::HudUnderlay}, kOwnCurrency{HudStateItem::Hidden, false};
constexpr BottomHudState kHidden{BottomHudContext::Island, true};

constexpr BottomHudState At(BottomHudContext context) { return {context}; }

}  // namespace

AroundPanel GetAroundPanel(std::string_view view) {
  using enum BottomHudContext;
  static const std::map<std::string_view, AroundPanel> kPanels{
      {"AdBoostPanelView", {kUnder, At(AdBoost)}},
      {"AdventureCollectiblesSelectionPanelView", {kOver, kHidden}},
      {"AdventureInfoPanelView", {{}, {}}},
      {"AfterBattlePanelView", {kOver, kHidden}},
      {"BattleShipDetailView", {kOver, kHidden}},
      {"CaptainAssignmentPanelView", {kOver, {}}},
      {"CaptainDetailPanelView", {{}, {}}},
      {"CaptainsGatchaChancesPanelView", {kOver, {}}},
      {"CaptainsGatchaPanelView", {kOwnCurrency, {}}},
      {"CaptainsPanelView", {kOwnCurrency, {}}},
      {"ChestRewardsPanelView", {kOver, kHidden}},
      {"ConfirmationView", {{}, {}}},
      {"ConfirmSuperCashPurchasePopupView", {{}, {}}},
      {"DailyRewardsPanelView", {kUnder, At(Island)}},
      {"IdleCashGainedPopupView", {kOver, kHidden}},
      {"IdleCashPanelView", {kOver, kHidden}},
      {"OfferPanelView", {kOver, kHidden}},
      {"PreBattlePanelView", {kOwnCurrency, At(Battles)}},
      {"RewardOverlayPanelView", {{}, {}}},
      {"ShipPanelView", {kOver, {}}},
      {"ShipPartExchangePanelView", {{}, {}}},
      {"ShipyardPanelView", {kOver, At(Shipyard)}},
      {"ShopPanelView", {kOver, At(Shop)}},
  };
  const auto panel = kPanels.find(view);
  return panel == kPanels.end() ? AroundPanel() : panel->second;
}

}  // namespace varnholt
