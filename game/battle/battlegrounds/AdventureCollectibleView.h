#pragma once
#include "engine/render/ISprites.h"
#include "engine/scene/Picture.h"
#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/ViewPart.h"
#include "game/battle/battlegrounds/AdventureCollectiblesConfig.h"

namespace varnholt {

// One of the adventure's finds, large where the player chooses and small where they are listed.
class AdventureCollectibleView final : public ViewPart {
 public:
  using ViewPart::ViewPart;

  const IReadOnlyButton& Button() const { return *Root().Get<ReactiveButton>(); }
  void Show(AdventureCollectibleType type, std::int32_t grade, const ISprites& sprites) {
    const auto& look = AdventureCollectiblesConfig::GetLook(type);
    Part<Picture>("Icon").Show(sprites.Find(look.Icon));
    Part<Picture>("Ground").SetColor(look.Ground);
    Part<Picture>("Tier").SetColor(AdventureCollectiblesConfig::GetAdventureCollectibleGradeColor(grade));
    Part("Grows").SetVisible(GrowsWithBattles(type) || type == AdventureCollectibleType::HealAfterBattle);
  }
};

}  // namespace varnholt
