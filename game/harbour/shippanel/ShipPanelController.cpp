/*
 * Runs the panel for one ship at a time, from the request to the closing. A request leads to
 * ShowShip, which fills the view and goes on to ShowOnMap or ShowInInventory. Bindings to a single
 * ship hang on _shown, which is reset before the next ship and on closing, while those of the
 * panel as a whole hang on _life. The open flag in the ship panel's model tells a fresh opening
 * from a step to another ship.
 */
#include "game/harbour/shippanel/ShipPanelController.h"

#include <algorithm>

#include "base/text/NumberFormatter.h"
#include "game/island/camera/GameCameraConfig.h"

namespace varnholt {

ShipPanelController::ShipPanelController(IDisposer& life, const Lazy<ShipPanelView>& view,
                                         const PanelFramework& framework, const Surroundings& around,
                                         ShipUpgradeController& upgrades,
                                         ShipAutomationController& automation, ShipCaptainController& captain)
    : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
      _around(around),
      _upgrades(upgrades),
      _automation(automation),
      _captain(captain),
      _shown(life) {}

void ShipPanelController::Initialize() {
  // A request whose id yields no ship is ignored, and the panel stays as it is.
  _around.ShipPanel.ShipPanelTrigger().Subscribe(_life, [this](const ShipPanelModel::Request& request) {
    if (ShipModel* ship = _around.Ships.GetShipModel(request.ShipId)) ShowShip(*ship, request);
  });
  _around.ShipPanel.CloseTrigger().Subscribe(_life, [this] { Close(); });
  // What an opening set up is undone here rather than in the callers of Close, so the trigger, the
  // shade, a sale and a move to the inventory share it.
  OnClosed().Subscribe(_life, [this] {
    _around.ShipPanel.SetIsOpen(false);
    _shown.Reset();
    _around.Highlight.HighlightNone();
    LookBack();
  });
}

// These subscriptions last as long as _life and are not reset between ships, so this has to run
// only once for a view.
void ShipPanelController::InitializeView() {
  _around.Camera.AddRestrictArea(View().Place("PanelRoot"));
  View().Button("Shade").OnClickAsObservable().Subscribe(_life, [this] { Close(); });
  _captain.Setup(View());
  View().SetSailingStatsVisible(true);
  _around.BattleUnlock.IsBuilt().Subscribe(_life, [this](bool built) { View().SetBattlesUnlocked(built); });
  View().Button("SailingStatsButton").OnClickAsObservable().Subscribe(_life, [this] {
    View().SetSailingStatsVisible(true);
  });
  const IButton& battle = View().Button("BattleStatsButton");
  battle.OnClickAsObservable().Subscribe(_life, [this] { View().SetSailingStatsVisible(false); });
  battle.OnClickNonInteractableAsObservable().Subscribe(_life, [this] {
    // The tab opens once the building is built. Until then the banner names the step that is
    // missing: the building if battles are unlocked, otherwise the number of docks.
    _around.Banners.ShowBanner(
        _around.BattleUnlock.IsUnlocked().Value()
            ? _around.Texts.Get("MissionBattlesBuildingBuilt")
            : _around.Texts.DockUnlockCondition(BattleUnlockModel::UnlocksWithDockAmount));
  });
}

void ShipPanelController::ShowShip(ShipModel& ship, const ShipPanelModel::Request& request) {
  // Drops the bindings to the ship before. Otherwise one click on a button would act on both
  // ships.
  _shown.Reset();
  ShipPanelView& view = View();
  const bool inInventory = request.ShipyardType == ShipyardType::Inventory;
  view.SetIsInventory(inInventory);
  view.SetTitle(_around.Texts.Get(_around.ShipTable.GetName(ship.ShipType())));
  view.Ship.SetShipSpriteVisual(_around.ShipSprites.GetShipVisual(ship.ShipType()));
  _upgrades.Show(_shown, ship, view);
  _captain.Show(_shown, ship, view, [this, &ship, &view] { _upgrades.ShowLevel(ship, view); });
  if (inInventory)
    ShowInInventory(ship);
  else
    ShowOnMap(ship);
  Open();
  // Comes after ShowOnMap, which reads the flag to learn whether the panel was open before this
  // request.
  _around.ShipPanel.SetIsOpen(true);
}

void ShipPanelController::ShowOnMap(ShipModel& ship) {
  ShipPanelView& view = View();
  _around.Highlight.ShouldHighlightShip(ship.Id());
  _before.reset();
  // Only a fresh opening keeps the camera's place, and it does so before LookAt moves the camera.
  // After a step to another ship nothing is kept, so closing leaves the camera where it is.
  if (!_around.ShipPanel.IsOpen().Value())
    _before = {_around.Camera.Position(), _around.Camera.Zoom().Value()};
  LookAt(ship);
  view.Button("PreviousButton").OnClickAsObservable().Subscribe(_shown, [this, &ship] {
    GoToDock(-1, ship);
  });
  view.Button("NextButton").OnClickAsObservable().Subscribe(_shown, [this, &ship] { GoToDock(1, ship); });
  _around.Ships.ShipModels().ObserveCountChanged(true).Subscribe(
      _shown, [&view](std::int32_t count) { view.Place("NavigationContainer").SetVisible(count > 1); });
  _automation.Show(_shown, ship, view);
  _around.ShipyardGuide.InventoryUnlocked().Subscribe(
      _shown, [&view](bool unlocked) { view.SetMoveToInventoryVisible(unlocked); });
  _around.Arrows(view.Place("MoveToInventory/Arrow"),
                 _around.ShipyardGuide.InventoryUnlocked().Select(
                     [this, &ship](bool unlocked) { return unlocked && SuccessorOf(ship); }),
                 _shown);
  view.Button("MoveToInventory").OnClickAsObservable().Subscribe(_shown, [this, &ship] {
    // Read at the click and not when the panel opens, because she may have set sail or come home
    // in between.
    const bool sails = ship.Route.InProgress().Value();
    _around.Confirmations.ShowConfirmationPanel(
        _around.Texts.Get(sails ? "MoveShipAtSeaToShipyard" : "MoveShipToShipyard"), _around.Texts.Get("Yes"),
        [this, &ship] { MoveToInventory(ship); });
  });
}

void ShipPanelController::ShowInInventory(ShipModel& ship) {
  ShipPanelView& view = View();
  // GoToDock steps through occupied docks, where a ship in the inventory has no place.
  view.Place("NavigationContainer").SetVisible(false);
  const std::vector<SizeType>& free = _around.Docks.CurrentAvailableDocksTypes().Value();
  const SizeType size = _around.ShipTable.GetShipSizeType(ship.ShipType());
  // Only a free dock of exactly her size counts, not a larger one.
  view.SetCanMoveToDock(std::ranges::count(free, size) > 0);
  const IButton& toDock = view.Button("MoveToDock");
  toDock.OnClickNonInteractableAsObservable().Subscribe(_shown, [this, size] {
    const std::string dock = _around.Texts.Get(DocksData::GetDockNameLocaKey(size));
    _around.Banners.ShowBanner(_around.Texts.NoFreeSizeDockAvailable(dock));
  });
  toDock.OnClickAsObservable().Subscribe(_shown, [this, &ship] { MoveToDock(ship); });
  view.Button("SellShip").OnClickAsObservable().Subscribe(_shown, [this, &ship] {
    // The question quotes the buy cost of her type. What the sale does is left to Sell, which is
    // called only after the player agrees.
    const std::int32_t parts = _around.ShipTable.GetBuyCost(ship.ShipType());
    _around.Confirmations.ShowConfirmationPanel(
        _around.Texts.ShipSellingConfirmationDescription(NumberFormatter::MinifyFormat(parts)),
        _around.Texts.Get("Sell"), [this, &ship] {
          ship.Sell();
          Close();
        });
  });
}

// Steps through the occupied docks in the order of the pool and wraps at both ends. Adding count
// keeps the remainder from going negative: with 3 ships, a step of -1 from index 0 gives (0 - 1 +
// 3) % 3 = 2.
void ShipPanelController::GoToDock(int direction, const ShipModel& ship) {
  std::vector<std::string> docked;
  for (const auto& dock : _around.OwnDocks.DocksPool())
    if (!dock->IsFree()) docked.push_back(dock->DockedShipId().Value());
  const auto count = static_cast<std::ptrdiff_t>(docked.size());
  if (count == 0) return;
  const auto here = std::ranges::find(docked, ship.Id()) - docked.begin();
  const std::string& next = docked[static_cast<std::size_t>((here + direction + count) % count)];
  // Goes through the model, so the step takes the same path as a request from outside.
  _around.ShipPanel.OpenPanelFor(next, ShipyardType::Construction);
}

void ShipPanelController::MoveToInventory(ShipModel& ship) {
  // Looked up while she still lies in her dock, before ToInventory changes that.
  const std::int32_t successor = SuccessorOf(ship);
  ship.ToInventory();
  _around.BottomHud.AnimateShipyardButton();
  _around.Banners.ShowBanner(_around.Texts.Get("ShipMovedToShipyard"));
  Close();
  if (successor)
    _around.ShipyardPanel.OpenShipyardIn(_around.ShipTable.GetShipSizeType(successor), successor);
}

// A type that cannot be built now counts as no successor. The 0 returned for it is read as false
// by the arrow and by MoveToInventory, so it must not be a real type.
std::int32_t ShipPanelController::SuccessorOf(const ShipModel& ship) const {
  const std::int32_t type = _around.ShipPanel.SuccessorOf(ship.Id());
  return _around.Available.AvailableShipsToBuild().Contains(type) ? type : 0;
}

void ShipPanelController::MoveToDock(ShipModel& ship) {
  ship.ToDock();
  _panels.CloseAllPanels();
  LookAt(ship);
}

// She has to lie in a dock, since the target is found by her dock's index.
void ShipPanelController::LookAt(const ShipModel& ship) {
  _around.Camera.LookAt(_around.Island.Dock(_around.OwnDocks.GetDockIndex(ship.Id())).Root());
}

// Does nothing without a kept place, and forgets it after use, so that a later closing does not
// jump back to an old one.
void ShipPanelController::LookBack() {
  if (!_before) return;
  _around.Camera.TweenTo(_before->Position, _before->Zoom, GameCameraConfig::MoveDurationInSeconds,
                         Ease::Default, true);
  _before.reset();
}

}  // namespace varnholt
