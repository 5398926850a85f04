#include "game/daily/treasures/BoostCardView.h"

#include "engine/render/ISprites.h"
#include "engine/scene/Picture.h"
#include "engine/text/Text.h"
#include "engine/ui/ProgressBar.h"
#include "engine/views/Styles.h"

namespace varnholt {

void BoostCardView::SetPortrait(const std::string& sprite) {
  for (const char* layer : {"Portrait/Asleep", "Portrait/Fill"})
    Part<Picture>(layer).Show(_loader.Tools().sprites.Find(sprite));
}

void BoostCardView::SetTexts(const std::string& name, const std::string& factor, const std::string& lasts,
                             const std::string& sleeps) {
  Part<Text>("Name").SetText(name);
  Part<Text>("FactorText").SetText(factor);
  Part<Text>("Duration").SetText("<sprite name=\"icon_clock\">" + lasts);
  Part<Text>("Cooldown").SetText("<sprite name=\"icon_rest\">" + sleeps);
}

void BoostCardView::IsHired(bool hired, const std::string& ground) {
  const Toolkit& tools = _loader.Tools();
  Part<Picture>("Card").Show(tools.sprites.Find(hired ? "card_gold" : "card_paper"));
  Part<Picture>("Tile/Ground").SetColor(*tools.styles.FindColor(hired ? ground : "sand"));
}

void BoostCardView::IsActive(bool active) {
  for (const char* part : {"Glow", "Rays", "Active"}) Part(part).SetVisible(active);
  Part("Button").SetVisible(!active);
}

void BoostCardView::SetActive(float left, const std::string& time) {
  Part<ProgressBar>("Active").SetValue(left);
  Part<Text>("ActiveText").SetText(time);
}

void BoostCardView::CooldownProgress(float left) { Part<ProgressBar>("Portrait").SetValue(1 - left); }

void BoostCardView::SetButton(Kind kind, const std::string& text, bool interactable) {
  struct Look {
    const char *sprite, *text;
  };
  const auto [sprite, shown] = [kind]() -> Look {
    switch (kind) {
      case Kind::SuperCash:
        return {"button_gem", "GemsText"};
      case Kind::Video:
        return {"button_video", "VideoText"};
      case Kind::Asleep:
        return {"button_locked", "BuyText"};
      default:
        return {"button_buy", "BuyText"};
    }
  }();
  Part<Picture>("Button").Show(_loader.Tools().sprites.Find(sprite));
  for (const char* part : {"BuyText", "GemsText", "VideoText"})
    Part(part).SetVisible(std::string_view(part) == shown);
  Part<Text>(shown).SetText(text);
  Part<ReactiveButton>("Button").SetInteractable(interactable);
}

}  // namespace varnholt
