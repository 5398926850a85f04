#include "game/daily/logbook/WayAboard.h"

#include "game/fleet/tavern/CaptainAssignmentPanelView.h"
#include "game/fleet/tavern/IsAshore.h"

namespace varnholt {

void WayAboard::Initialize() {
  ForPanel<RewardOverlayPanelView>(_around.Panels.PanelOpened()).Subscribe(_life, [this] {
    const auto* const hired =
        std::get_if<CaptainRewardOverlayDto>(&_around.CelebrationPanel.Reward().RewardOverlayContent);
    if (hired && _around.CaptainAdvice.ShipWithoutCaptain())
      Offer(_reward->ShowWayAboard(), hired->CaptainId);
  });
  _around.ChosenCaptain.OnCaptainSelected().Subscribe(
      _life, [this](const CaptainModel* captain) { ShowOnPage(*captain); });
}

void WayAboard::ShowOnPage(const CaptainModel& captain) {
  // Whoever chooses a captain for a certain ship has a button for that already.
  const bool choosesForShip = std::ranges::any_of(_around.Panels.OpenPanelViews(), [](const auto* panel) {
    return dynamic_cast<const CaptainAssignmentPanelView*>(panel);
  });
  const bool canGo =
      !choosesForShip && IsAshore(captain, _around.Ships) && _around.CaptainAdvice.ShipWithoutCaptain();
  _page->SetWayAboardVisible(canGo);
  if (canGo) Offer(_page->WayAboard(), captain.Id());
}

void WayAboard::Offer(const IReadOnlyButton& button, std::int32_t captain) {
  _shown.Reset();
  button.OnClickAsObservable().First().Subscribe(_shown, [this, captain] {
    if (const ShipModel* const ship = _around.CaptainAdvice.ShipWithoutCaptain()) GoAboard(captain, *ship);
  });
}

void WayAboard::GoAboard(std::int32_t captain, const ShipModel& ship) {
  _around.Helm.TakeTheHelm(captain, ship.Id());
  _around.Panels.CloseAllPanels();
  _around.Camera.LookAt(_around.Island.Dock(_around.OwnDocks.GetDockIndex(ship.Id())).Root());
  _around.Banners.ShowBanner(
      _around.Texts.TookTheHelm(_around.CaptainTable.GetCaptainName(captain),
                                _around.Texts.Get(_around.ShipTable.GetName(ship.ShipType()))));
}

}  // namespace varnholt
