#pragma once
#include <string>

#include "engine/render/ISprites.h"
#include "engine/scene/Picture.h"
#include "engine/text/Text.h"
#include "engine/views/View.h"
#include "game/fleet/captains/CaptainAbilityConfig.h"
#include "game/fleet/captains/CaptainPortraits.h"

namespace varnholt {

// A captain with the chance to draw her or him.
class CaptainsGatchaChanceItemView final : public View {
 public:
  CaptainsGatchaChanceItemView(const ViewLoader& loader, Node& parent, std::int32_t captainId,
                               CaptainAbilityType ability, const std::string& chance, const std::string& name)
      : View(loader, "CaptainsGatchaChanceItemView", parent) {
    const ISprites& sprites = loader.Tools().sprites;
    Part<Picture>("Portrait").Show(sprites.Find(CaptainPortraits::GetPortrait(captainId)));
    Part<Picture>("Sky").SetColor(CaptainPortraits::Sky(captainId));
    Part<Picture>("Ability").Show(sprites.Find(CaptainAbilityConfig::GetIcon(ability)));
    Part<Text>("Chance").SetText(chance);
    Part<Text>("CaptainName").SetText(name);
  }
};

}  // namespace varnholt
