#include "game/rewards/chests/PartsCardView.h"

#include <fmt/format.h>

#include "engine/text/Text.h"
#include "engine/ui/ProgressBar.h"
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

void PartsCardView::Show(const ShipPartRewardItemPayload& parts) {
  _ship.SetShipSpriteVisual(*parts.ShipVisualConfig);
  Part<Text>("ShipName").SetText(parts.ShipName);
  Part<Text>("ShipType").SetText(parts.ShipTypeLoca);
  Part<Text>("PartsGained").SetText(fmt::format("{} +{}", InlineIcons::ShipParts, parts.PartsAdded));
  SetParts(static_cast<float>(parts.TotalPartsAmountBefore), parts.PartsNeeded);
  Ready().SetScale({1, 1});
  SetReady(parts.CouldBeBoughtBefore());
}

void PartsCardView::SetParts(float parts, std::int32_t needed) {
  Part<ProgressBar>("Progress").SetValue(parts / static_cast<float>(needed));
  Part<Text>("PartsAmount").SetText(LocalizationKeys::XOutOfY(static_cast<std::int32_t>(parts), needed));
}

}  // namespace varnholt
