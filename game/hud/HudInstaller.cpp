#include "game/hud/HudInstaller.h"

#include "base/container/Context.h"
#include "game/hud/BoostsBubbleController.h"
#include "game/hud/BottomHudAnimationTrigger.h"
#include "game/hud/BottomHudController.h"
#include "game/hud/HudBubbles.h"
#include "game/hud/HudController.h"
#include "game/hud/MouseClickEffect.h"

namespace varnholt {

void InstallHud(Context& game) {
  game.Single<BottomHudAnimationTrigger>();
  game.Single<HudModel>().AtOnce();
  game.Single<MouseClickEffect>();
  game.Single<HudView>();
  game.Single<CountersView>();
  game.Single<BottomHudView>();
  game.Single<HudBubblesView>();
  game.Single<AdBubblesView>();
  game.Single<HudBubbles>();
  game.Single<CurrencyParticleSystemView>();
  game.Single<CurrencyHudController::Surroundings>();
  game.Single<HudController::Views>();
  game.Single<HudController>();
  game.Single<BoostsBubbleController>();
  game.Single<BottomHudController>();
}

}  // namespace varnholt
