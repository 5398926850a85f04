#pragma once
#include "base/reactive/CombineLatest.h"
#include "game/daily/missions/MissionsPanelView.h"
#include "game/daily/missions/MissionsToClaim.h"
#include "game/hud/IHudBubbles.h"
#include "game/screen/panels/PanelRequests.h"

namespace varnholt {

// The way to the missions. A mark says that a reward waits.
class MissionsBubbleController final : public IInitializable {
 public:
  MissionsBubbleController(IDisposer& life, IHudBubbles& bubbles, const MissionsToClaim& toClaim,
                           const MissionsUnlockModel& unlock, OpenPanelService& panels)
      : _life(life), _bubbles(bubbles), _toClaim(toClaim), _unlock(unlock), _panels(panels) {}
  void Initialize() override {
    _bubbles.Add(_life, {.Place = HudBubblePlace::Missions,
                         .Icon = "icon_missions",
                         .IsVisible = _unlock.BundleMissionsUnlocked(),
                         .OnTap = [this] { _panels.OpenPanel<MissionsPanelView>(); },
                         .Notification = CombineLatest(_toClaim.InBundles(), _toClaim.OfTheDay(),
                                                       [](bool bundles, bool daily) {
                                                         return std::string(bundles || daily ? "!" : "");
                                                       })});
  }

 private:
  IDisposer& _life;
  IHudBubbles& _bubbles;
  const MissionsToClaim& _toClaim;
  const MissionsUnlockModel& _unlock;
  OpenPanelService& _panels;
};

}  // namespace varnholt
