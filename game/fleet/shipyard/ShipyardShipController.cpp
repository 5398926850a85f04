/*
 * Runs one card: the constructor binds the model's parts, unlocking and buying state to the view,
 * and the view's buttons to actions. A click on a button that can't be used is answered too, with
 * what is missing. Buying goes from Buy, which may ask first, to Build, which takes the ship from
 * the model and then either switches the panel to the inventory or closes it and shows her at her
 * dock. The subscriptions end with the life passed in.
 */
#include "game/fleet/shipyard/ShipyardShipController.h"

#include "base/reactive/CombineLatest.h"

namespace varnholt {

ShipyardShipController::ShipyardShipController(ShipyardShipItemView& view, ShipyardShipModel& model,
                                               IDisposer& life, const Surroundings& around)
    : _view(view), _model(model), _life(life), _around(around) {
  view.Ship.SetShipSpriteVisual(around.ShipSprites.GetShipVisual(model.ShipType()));
  // Fills in the texts at first and again after a change of language.
  around.Texts.Language().Subscribe(life, [this] { ShowValues(); });
  model.Parts().Subscribe(life, [this](std::int32_t parts) { ShowParts(parts); });
  model.Unlocked().Subscribe(life, [this](bool unlocked) { _view.SetLocked(!unlocked); });

  model.CanBuy().Subscribe(life, [this](bool can) { _view.SetCanBuy(can); });
  view.BuyButton().OnClickAsObservable().Subscribe(life, [this] { Buy(); });
  view.BuyButton().OnClickNonInteractableAsObservable().Subscribe(life, [this] { ShowWhatIsMissing(); });

  // Two conditions must hold: exchange as such is unlocked, and this type can take part.
  CombineUsingAnd(around.ExchangeUnlock.IsUnlocked(), model.CanExchange()).Subscribe(life, [this](bool can) {
    _view.SetCanExchange(can);
  });
  view.ExchangeButton().OnClickAsObservable().Subscribe(
      life, [this] { _around.Exchange.Select(_model.ShipType()); });
  view.ExchangeButton().OnClickNonInteractableAsObservable().Subscribe(life,
                                                                       [this] { ShowWhyNotExchanged(); });

  // An arrow shows how the first ship is built, and whichever the player was led to while a dock is free.
  const std::int32_t type = model.ShipType();
  const auto isFirst = around.ShipyardGuide.ShouldShowTutorialArrowOnBuy().Select(
      [type](bool first) { return first && ShipyardTutorialModel::IsShipTutorial(type); });
  // A sought type of 0 stands for none.
  const auto isSought =
      around.Shipyard.SoughtShip().Select([type](std::int32_t sought) { return sought == type; });
  // A purchase needs confirming when the ship would go to the inventory, so the negation means
  // that a dock is free for her.
  const auto hasDock = model.ShowConfirmationBuyToInventory().Negate();
  around.Arrows(view.ArrowPlace(),
                CombineLatest(isFirst, CombineUsingAnd(isSought, model.CanBuy(), hasDock),
                              [](bool first, bool sought) { return first || sought; }),
                life);
}

// As she leaves the yard, at her first level.
void ShipyardShipController::ShowValues() {
  const std::int32_t type = _model.ShipType();
  // Both are doubles, so the production below keeps its fraction: a capacity of 90 in 60 seconds
  // makes 1.5 per second.
  const double capacity = _around.ShipTable.GetCapacity(type, 1),
               seconds = _around.ShipTable.GetSailTimeDuration(type, 1);
  _view.SetShipName(_around.Texts.Get(_around.ShipTable.GetName(type)));
  _view.SetCapacityValue(ShipyardTexts::Stat(capacity));
  _view.SetSailTimeValue(ShipyardTexts::SailTime(seconds));
  _view.SetProductionValue(_around.Texts.PerSecond(capacity / seconds));
  _view.SetHealthValue(ShipyardTexts::Stat(_around.ShipTable.GetHealth(type, 1)));
  _view.SetAttackValue(ShipyardTexts::Stat(_around.ShipTable.GetDamage(type, 1)));
  _view.SetDamageValue(_around.Texts.PerSecond(_around.ShipTable.GetDps(type, 1)));
  _view.SetReloadValue(_around.Texts.Seconds(_around.ShipTable.GetAttackFrequencyInSeconds(type, 1)));
  _view.SetLockedRequirement(Requirement());
}

void ShipyardShipController::ShowParts(std::int32_t parts) {
  const std::int32_t needed = _model.PartsNeeded();
  // With 30 parts of 40 the text ends in "/40" and the bar gets 0.75. Parts beyond the need are
  // passed on as they are: 50 of 40 give 1.25.
  _view.SetCards(ShipyardTexts::PartsOwned(parts, parts >= needed) + "/" + std::to_string(needed),
                 static_cast<float>(parts) / static_cast<float>(needed));
}

std::string ShipyardShipController::Requirement() const {
  // kNever marks a type that no battle level unlocks; it must not be shown as a level, so it gets
  // a general text.
  const std::int32_t level = _around.SagaTable.GetBlueprintUnlockPoint(_model.ShipType());
  return level == SagaBattlesData::kNever ? _around.Texts.Get("UnlockBlueprintGeneric")
                                          : _around.Texts.UnlockBlueprintOnBattleLevel(level);
}

void ShipyardShipController::Buy() {
  // Asks only when the ship would land in the inventory. Build is left to the callback, so nothing
  // is spent unless the player agrees.
  if (!_model.ShowConfirmationBuyToInventory().Value()) {
    Build();
    return;
  }
  _around.Confirmations.ShowConfirmationPanel(_around.Texts.Get("ShipBoughtToInventory"),
                                              _around.Texts.Get("Build"), [this] { Build(); });
}

void ShipyardShipController::Build() {
  const ShipPersistence& ship = _model.BuyShip();
  _around.Audio.PlaySting("reward");
  // Goes by where the ship really ended up, not by what Buy expected: a dock may have become free
  // or taken while the question was open.
  if (ship.ShipLocation().Value() == ShipLocation::Inventory) {
    // The wait is bound to _life, so it is dropped if the card goes away first. Mode and filter
    // are then both set, so that the list shows her size.
    _around.Time.AfterFrames(_life, 3, [this] {  // she has her card by then
      _around.Shipyard.SetInventoryMode(ShipyardType::Inventory);
      _around.Shipyard.SetFilter(_model.ShipSizeType());
    });
    return;
  }
  // Panels close first, as the dock, the camera move and the effect are on the island behind them.
  // The dock is looked up by the ship's id, since BuyShip chose it.
  _around.Panels.CloseAllPanels();
  _around.Camera.LookAt(_around.Island.Dock(_around.OwnDocks.GetDockIndex(ship.Id())).Root());
  _around.Effects.TriggerBuyEffect(ship.Id());
}

// Chests have parts, once there is a shop that sells them.
void ShipyardShipController::ShowWhatIsMissing() {
  if (!_around.ShopUnlock.IsUnlocked().Value()) {
    // With 40 needed and 25 owned, the banner asks for 15 more.
    const std::int32_t missing = _model.PartsNeeded() - _model.Parts().Value();
    _around.Banners.ShowBanner(_around.Texts.MorePartsNeeded(missing));
    return;
  }
  _around.Confirmations.ShowConfirmationPanel(
      _around.Texts.NotEnoughPartsGoToShop(), _around.Texts.Get("GoToShop"), [this] {
        // This order matters: closing all panels after the request would shut the shop as well.
        _around.Panels.CloseAllPanels();
        _around.Shop.OpenShopSubject().OnNext(ShopCategoryType::Chests);
      });
}

// The general lock is checked first; only when exchange is unlocked can the reason lie with this
// ship type.
void ShipyardShipController::ShowWhyNotExchanged() {
  _around.Banners.ShowBanner(
      _around.ExchangeUnlock.IsUnlocked().Value()
          ? _around.Texts.Get("UnlockTheNextShipFirst")
          : _around.Texts.DockUnlockCondition(ShipPartExchangeUnlockModel::UnlockDock));
}

}  // namespace varnholt
