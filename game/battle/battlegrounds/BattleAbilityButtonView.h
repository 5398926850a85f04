#pragma once
#include "engine/scene/Picture.h"
#include "engine/ui/ReactiveButton.h"
#include "game/fleet/captains/CaptainFaceView.h"

namespace varnholt {

// A captain who can do something once in a fight.
class BattleAbilityButtonView final : public ViewPart {
 public:
  BattleAbilityButtonView(Node& button, const ISprites& sprites)
      : ViewPart(button), Face(Part("Face"), sprites) {}

  IButton& Button() const { return *Root().Get<ReactiveButton>(); }
  void SetAbility(const Sprite& icon, Color glow) {
    Part<Picture>("Ability").Show(icon);
    Part<Picture>("Glow").SetColor(glow);
  }
  // Lit while it can be used.
  void SetReady(bool ready) {
    Button().SetInteractable(ready);
    for (const char* part : {"Glow", "Rays"}) Part(part).SetVisible(ready);
  }
  void SetIsUsed(bool used) { Part("Spent").SetVisible(used); }
  void SetIsDead(bool dead) { Part("Dead").SetVisible(dead); }
  // It fills while the ability lasts. When it is full, the ability is over.
  void SetTimerVisible(bool visible) {
    Part("Timer").SetVisible(visible);
    Part<Picture>("Timer").SetFill(0);
  }
  void SetTimerProgress(float progress) {
    Part<Picture>("Timer").SetFill(progress);
    if (progress < 1) return;
    SetTimerVisible(false);
    SetIsUsed(true);
  }

  CaptainFaceView Face;
};

}  // namespace varnholt
