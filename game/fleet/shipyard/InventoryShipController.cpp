/*
 * Fills one inventory card from its ship and keeps it current. The picture is set once, while
 * name, level, production and ability are rewritten together on each update. A tap marks the card
 * and opens the panel for its ship; the panel's closing takes the mark away.
 */
#include "game/fleet/shipyard/InventoryShipController.h"

#include "base/reactive/Merge.h"
#include "game/fleet/captains/CaptainAbilityConfig.h"
#include "game/screen/texts/UpdateOnCurrentLanguage.h"

namespace varnholt {

InventoryShipController::InventoryShipController(InventoryShipItemView& view, ShipModel& ship,
                                                 IDisposer& life, const ShipsData& shipTable,
                                                 const ShipSpritesConfig& shipSprites,
                                                 ShipPanelModel& shipPanel,
                                                 const CaptainAssignmentsPersistence& assignments,
                                                 const CaptainsData& captainTable,
                                                 const ShipyardTexts& texts) {
  view.Ship.SetShipSpriteVisual(shipSprites.GetShipVisual(ship.ShipType()));
  const auto changes = MergeAsUnit(ship.Level.Level(), assignments.ObserveShipCaptainChanges(ship.Id()));
  // What the lambdas capture are references to objects outside this constructor, so they may run
  // after it has returned, as long as those objects outlast `life`.
  UpdateOnCurrentLanguage(changes, texts).Subscribe(life, [&] {
    const std::int32_t level = ship.Level.Level().Value();
    view.SetShipName(texts.Get(shipTable.GetName(ship.ShipType())));
    view.SetLevelText(texts.Level(level));
    view.SetProductionValue(texts.GoldPerSecond(ship.Stats.LootPerSecond()));
    view.Ship.SetLevel(level);
    const auto captain = assignments.GetAssignedCaptain(ship.Id());
    view.SetAbility(captain ? CaptainAbilityConfig::GetIcon(captainTable.GetAbilityByCaptainId(*captain))
                            : "");
  });
  view.CardButton().OnClickAsObservable().Subscribe(life, [&] {
    view.SetSelected(true);
    shipPanel.OpenPanelFor(ship.Id(), ShipyardType::Inventory);
  });
  // Each card listens for the closing, not just the one that was tapped; hiding a mark that isn't
  // shown does no harm.
  shipPanel.IsOpen().Negate().IfTrue().Subscribe(life, [&view] { view.SetSelected(false); });
}

}  // namespace varnholt
