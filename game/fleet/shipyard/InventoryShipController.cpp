#include "game/fleet/shipyard/InventoryShipController.h"

#include "game/screen/texts/UpdateOnCurrentLanguage.h"

namespace varnholt {

InventoryShipController::InventoryShipController(InventoryShipItemView& view, ShipModel& ship,
                                                 IDisposer& life, const ShipsData& data,
                                                 const ShipSpritesConfig& sprites, ShipPanelModel& shipPanel,
                                                 const CaptainAssignmentsPersistence& captains,
                                                 const ShipyardTexts& texts) {
  view.Ship.SetShipSpriteVisual(sprites.GetShipVisual(ship.ShipType()));
  UpdateOnCurrentLanguage(ship.Level.Level(), texts).Subscribe(life, [&](std::int32_t level) {
    view.SetShipName(texts.Get(data.GetName(ship.ShipType())));
    view.SetLevelText(texts.Level(level));
    view.SetProductionValue(texts.GoldPerSecond(ship.Stats.LootPerSecond()));
    view.Ship.SetLevel(level);
  });
  captains.ObserveShipCaptainChanges(ship.Id()).StartWith({}).Subscribe(
      life, [&] { view.SetCaptainVisible(captains.GetAssignedCaptain(ship.Id()).has_value()); });
  view.CardButton().OnClickAsObservable().Subscribe(life, [&] {
    view.SetSelected(true);
    shipPanel.OpenPanelFor(ship.Id(), ShipyardType::Inventory);
  });
  shipPanel.IsOpen().Negate().IfTrue().Subscribe(life, [&view] { view.SetSelected(false); });
}

}  // namespace varnholt
