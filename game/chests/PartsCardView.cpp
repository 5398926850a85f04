/*
 * Fills the card from a reward as things stood before its parts were added; later calls of
 * SetParts and SetReady can move it on.
 */
#include "game/chests/PartsCardView.h"

#include <fmt/format.h>

#include "game/texts/LocalizationKeys.h"

namespace varnholt {

void PartsCardView::Show(const ShipPartRewardItemPayload& parts) {
  _ship.SetShipSpriteVisual(*parts.ShipVisualConfig);
  Line("ShipName").SetText(parts.ShipName);
  Line("ShipType").SetText(parts.ShipTypeLoca);
  Line("PartsGained").SetText(fmt::format("{} +{}", InlineIcons::ShipParts, parts.PartsAdded));
  SetParts(static_cast<float>(parts.TotalPartsAmountBefore), parts.PartsNeeded);
  SetReady(parts.CouldBeBoughtBefore());
}

// With 7.5 of 10 parts the bar stands at 0.75 and the text gets 7. needed must not be 0, as it
// divides.
void PartsCardView::SetParts(float parts, std::int32_t needed) {
  _card.Find("Progress")->Get<ProgressBar>()->SetValue(parts / static_cast<float>(needed));
  Line("PartsAmount").SetText(LocalizationKeys::XOutOfY(static_cast<std::int32_t>(parts), needed));
}

}  // namespace varnholt
