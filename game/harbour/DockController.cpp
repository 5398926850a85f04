/*
 * Binds one dock's model to its view: the constructor's subscriptions carry state to the view, and
 * clicks go back to the model as DockInteraction. Two shorter lifetimes are renewed on the way,
 * _docked whenever another ship id arrives and _forSale whenever the cost is shown again. A
 * purchase returns through ShowBoughtReward and starts the celebration.
 */
#include "game/harbour/DockController.h"

#include "game/rewards/gifts/SpriteService.h"
#include "game/screen/texts/UpdateOnCurrentLanguage.h"

namespace varnholt {

DockController::DockController(DockView& view, DockModel& model, IDisposer& life, const Surroundings& around)
    : _view(view), _model(model), _life(life), _around(around), _docked(life), _forSale(life) {
  model.IsBought().Subscribe(life, [&view](bool bought) { view.SetIsBought(bought); });
  CombineUsingAnd(model.IsBought(), around.DockGuide.ShouldShowBuyButton())
      .Subscribe(life, [&view](bool visible) { view.SetOpenButtonVisible(visible); });
  model.IsNextDockToBuy().Subscribe(life, [&view](bool next) { view.ShowPrice(next); });
  model.CanBuy().Subscribe(life, [this] { ShowCost(); });
  model.NotificationAvailable().Subscribe(
      life, [&view](bool available) { view.SetNotificationAvailable(available); });
  model.DockedShip().Subscribe(life, [this](const std::string& id) { ShowShip(id); });
  around.Texts.Language().Subscribe(life, [this] { ShowNames(); });

  view.BuyButton().OnClickAsObservable().Subscribe(life, [&model] { model.DockInteraction(); });
  view.BuyButton().OnClickNonInteractableAsObservable().Subscribe(
      life, [&around] { around.Banners.ShowBanner(around.Texts.Get("NotEnoughGold")); });
  view.ShipButton().OnClickInteractable().Subscribe(life, [&model] { model.DockInteraction(); });
  model.ShowBoughtReward().Subscribe(life, [this] { Celebrate(); });
  view.SetSelectionArrowsVisible(false);
  around.Highlight.HighlightedShip().Subscribe(life, [this](const std::string& id) {
    // The test for an empty id is needed because an empty dock's id is empty too, and the two
    // would count as equal.
    const bool selected = !id.empty() && id == _model.DockedShip().Value();
    _view.SetSelectionArrowsVisible(selected);
    if (selected) _around.Camera.MakeSureIsVisible(_view.ShipPosition());
  });
  around.Camera.Zoom().Subscribe(life,
                                 [&view, &camera = around.Camera] { view.SetZoom(camera.InterfaceScale()); });
  PointAtSign();
}

// Looked up anew on each call, so it follows both the language and the dock's size.
std::string DockController::Name() const {
  return _around.Texts.Get(DocksData::GetDockNameLocaKey(_model.GetSizeType()));
}

void DockController::ShowNames() {
  _view.SetSizeText(Name());
  // Only the empty dock's text is renewed here; with a ship, ShowShip has its own subscription
  // that follows the language.
  if (_model.DockedShip().Value().empty()) _view.SetShipButtonText(_around.Texts.Get("NoShip"));
}

void DockController::ShowCost() {
  const bool canBuy = _model.CanBuy().Value();
  const std::string price = HarbourTexts::CashCost(_model.GetBuyCost(), canBuy);
  // The play icon appears only when the gold suffices and a video is due. If
  // ForcedAdStartsOnDockPosition were 3, two owned docks would show the bare price and three the
  // icon.
  const bool asksForVideo = canBuy && !_model.CanBuyDockWithoutWatchingAds();
  _view.SetPrice(asksForVideo ? HarbourTexts::WithPlayIcon(price) : price, canBuy);
  // Ends the shine of the last call first, so that it neither doubles nor goes on once the gold is
  // short.
  _forSale.Reset();
  if (canBuy) _view.PlayShine(_around.Tweening, _forSale);
}

void DockController::ShowShip(const std::string& id) {
  // Cuts the ties to the previous ship before anything is shown; its route and level would
  // otherwise go on writing to this view.
  _docked.Reset();
  _view.SetHasShip(!id.empty());
  const ShipModel* ship = _around.Ships.GetShipModel(id);
  // No subscription will update route and arrow now, so what the last ship left on show is hidden
  // by hand.
  if (!ship) {
    _view.SetActiveRouteVisible(false);
    _view.SetUpgradeArrowVisible(false);
    _view.SetShipButtonText(_around.Texts.Get("NoShip"));
    return;
  }
  const RouteModel& route = ship->Route;
  route.InProgress().Subscribe(_docked, [this](bool sails) { _view.SetActiveRouteVisible(sails); });
  // The capture refers to the ship's own route and not to a local variable, so it holds after this
  // method returns, for as long as the ship exists.
  route.RemainingSeconds().Subscribe(_docked, [this, &route](double seconds) {
    _view.SetRoute(HarbourTexts::TimeLeft(seconds), static_cast<float>(route.Progress()));
  });
  ship->Level.CanUpgrade().Subscribe(_docked, [this](bool can) { _view.SetUpgradeArrowVisible(can); });
  // Fires for a new level and also for a new language, since the text depends on both.
  UpdateOnCurrentLanguage(ship->Level.Level(), _around.Texts).Subscribe(_docked, [this](std::int32_t level) {
    _view.SetShipButtonText(_around.Texts.LevelShort(level));
  });
}

void DockController::Celebrate() {
  // Comes before the subscription to PanelClosed at the end, whose First could otherwise take one
  // of these closings for that of the reward.
  _around.Panels.CloseAllPanels();
  _around.Camera.LookAt(_view.Root());  // a ship's panel may have hidden all of it but its sign
  _view.PlayBuilt(_around.Tweening);
  const auto& chests = _around.FirstChests.DockChestReward();
  // A dock without an entry in the table is celebrated without a chest, with another description
  // and "TapToContinue" as the prompt.
  const auto chest = chests.find(_model.Index());
  const bool withChest = chest != chests.end();
  const HarbourTexts& texts = _around.Texts;
  _around.Celebration.ShowOverlay().OnNext(
      {RewardOverlayType::SimpleReward, _view.GetDockSprite(), texts.DockBoughtRewardHeader(Name()),
       withChest ? texts.DockBoughtRewardDescriptionWithChestBonus(InlineIcons::GetInLineSprite(
                       SpriteService::GetShipPartsChestClosedSprite(chest->second)))
                 : texts.DockBoughtRewardDescription(Name()),
       texts.Get(withChest ? "TapToClaim" : "TapToContinue")});
  // Once more when the reward no longer hides it.
  _around.Panels.PanelClosed().First().Subscribe(_life, [this] { _view.PlayBuilt(_around.Tweening); });
}

// An arrow leads to the first sign that the player can pay.
void DockController::PointAtSign() {
  const DockTutorialModel& tutorial = _around.DockGuide;
  // Leaves early for all docks but index 1, and for that one too as soon as the flag for the first
  // purchase is set.
  if (tutorial.FirstBuyTutorialArrowComplete() || !DockTutorialModel::IsTutorialDock(_model.Index())) return;
  const auto& shown = tutorial.ShouldShowTutorialArrowOnDock();
  _around.Arrows(_view.BuyTutorialArrowTransform(), shown, _life);
  // The arrow follows the condition each time, but the camera moves just once: gold that drops
  // below the price and rises again doesn't pull the view away a second time.
  shown.IfTrue().First().Subscribe(_life,
                                   [this] { _around.Camera.LookAt(_view.BuyTutorialArrowTransform()); });
}

}  // namespace varnholt
