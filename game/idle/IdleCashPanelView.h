#pragma once
#include <string>

#include "base/text/TimeFormatter.h"
#include "engine/render/ISprites.h"
#include "engine/scene/Picture.h"
#include "engine/text/Text.h"
#include "engine/ui/ProgressBar.h"
#include "game/fleet/ships/ShipVisualUiView.h"
#include "game/screen/panels/PanelView.h"
#include "game/videos/ads/VideoButton.h"

namespace varnholt {

// What the ships have earned while the player was away.
class IdleCashPanelView final : public PanelView {
 public:
  IdleCashPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "IdleCashPanelView"),
        _sprites(loader.Tools().sprites),
        _tweens(loader.Tools().tweens),
        _ship(Part("Ship")) {}
  AroundPanel Around() const override { return {HudState(), kNoBottomHud}; }
  bool HoldsQueueBack() const override { return true; }
  void ShowShip(const ShipSprites& ship) { _ship.SetShipSpriteVisual(ship, FacingDirection::UpLeft, true); }
  void SetCash(const std::string& amount) {
    Part<Text>("Cash").SetText("<size=110>" + amount + "</size>");
    Part("Cash").SetScale({1, 1});
    _swelling.Set(_tweens.Play(Root().Life()))->Append(0.4f, PunchScale(Part("Cash"), {0.2f, 0.2f}, 1));
  }
  void SetTimeAway(const std::string& text) { Part<Text>("Time").SetText(text); }
  void SetShipsWorkOn(bool workOn) {  // without the player, or it is a goal
    Part("WorkOn").SetVisible(workOn);
    Part("Goal").SetVisible(!workOn);
  }
  void SetGoal(const std::string& text) { Part<Text>("Goal/Text").SetText(text); }
  void SetMaxTime(const std::string& text) { Part<Text>("MaxTime").SetText(text); }
  // How long the ships worked, how long the player was away, and how long they could work.
  void SetTimes(std::int64_t rewarded, std::int64_t away, std::int64_t nextMax) {
    const auto share = [nextMax](std::int64_t seconds) {
      return static_cast<float>(seconds) / static_cast<float>(nextMax);
    };
    Part<ProgressBar>("RewardedTime").SetValue(share(rewarded));
    Part<ProgressBar>("TimeAway").SetValue(share(away));
    Part<Text>("RewardedTimeText").SetText(TimeFormatter::ConvertTimeToLongString(rewarded));
    Part<Text>("NextMaxTime").SetText(TimeFormatter::ConvertTimeToLongString(nextMax));
    Part("NextMaxTime").SetVisible(rewarded < nextMax);
  }
  VideoButton WatchButton() const { return VideoButton(Part("WatchButton")); }
  const IReadOnlyButton& Collect() const { return Part<ReactiveButton>("CollectButton"); }

  // What could make it more
  void SetExtensionOffer(const std::string& icon, const std::string& description) {
    Part<Picture>("ExtensionOfferButton/Icon").Show(_sprites.Find(icon));
    Part<Text>("OfferDescription").SetText(description);
  }
  void SetAllOffersBought(bool bought) {
    Part("ExtensionOfferButton").SetVisible(!bought);
    Part("AllOffersBought").SetVisible(bought);
  }
  const IReadOnlyButton& ExtensionOfferButton() const { return Part<ReactiveButton>("ExtensionOfferButton"); }
  void SetPermanentBoost(bool offered, bool bought) {
    Part("PermanentBoostBubble").SetVisible(offered || bought);
    Part("PermanentBoostLock").SetVisible(!bought);
    Part<ReactiveButton>("PermanentBoostBubble").SetInteractable(!bought);
  }
  const IReadOnlyButton& PermanentBoostBubble() const { return Part<ReactiveButton>("PermanentBoostBubble"); }
  Node& OfferPlace() const { return Part("OfferPlace"); }

 private:
  const ISprites& _sprites;
  Tweens& _tweens;
  SerialDisposable _swelling;
  ShipVisualUiView _ship;
};

}  // namespace varnholt
