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
                           const MissionsUnlockModel& missionsUnlock, OpenPanelService& openPanels)
      : _life(life),
        _bubbles(bubbles),
        _toClaim(toClaim),
        _missionsUnlock(missionsUnlock),
        _openPanels(openPanels) {}
  void Initialize() override {
    _bubbles.Add(_life, {.Place = HudBubblePlace::Missions,
                         .Icon = "icon_missions",
                         .IsVisible = _missionsUnlock.BundleMissionsUnlocked(),
                         .OnTap = [this] { _openPanels.OpenPanel<MissionsPanelView>(); },
                         .Notification = CombineLatest(_toClaim.InBundles(), _toClaim.OfTheDay(),
                                                       [](bool bundles, bool daily) {
                                                         return std::string(bundles || daily ? "!" : "");
                                                       })});
  }

 private:
  IDisposer& _life;
  IHudBubbles& _bubbles;
  const MissionsToClaim& _toClaim;
  const MissionsUnlockModel& _missionsUnlock;
  OpenPanelService& _openPanels;
};

}  // namespace varnholt
