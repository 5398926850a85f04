#pragma once
#include <queue>

#include "base/container/Lazy.h"
#include "engine/audio/AudioPlayer.h"
#include "game/daily/missions/MissionController.h"
#include "game/daily/missions/MissionPopUpBannerView.h"
#include "game/daily/missions/MissionsPanelView.h"
#include "game/daily/missions/MissionsToClaim.h"
#include "game/daily/missions/MissionsUnlockModel.h"
#include "game/screen/panels/PanelQueue.h"

namespace varnholt {

// Announces each mission that is done while the player plays, one after the other. It waits until no panel is
// open, and leaves for the next one: it would lie over that one's title.
class MissionPopUpBannerController final : public IInitializable {
 public:
  struct Surroundings {
    const MissionBundlePool& MissionLines;
    const DailyMissionsPoolModel& DailyMissions;
    const MissionsUnlockModel& MissionsUnlock;
    const MissionController& Missions;
    const MissionsDescriptionService& MissionDescriptions;
    const MissionTexts& Texts;
    Lazy<MissionPopUpBannerView> View;
    Tweens& Tweening;
    AudioPlayer& Audio;
    const PanelQueue& Queue;
    const PanelManagementService& Panels;
    Scheduler& Time;
  };
  MissionPopUpBannerController(IDisposer& life, const Surroundings& around) : _life(life), _around(around) {}
  void Initialize() override;

 private:
  struct Done {
    std::shared_ptr<MissionModel> mission;
    std::string bundle;
  };
  template <class T>
  void Watch(IDisposer& life, const T& place, std::function<std::string()> name);
  void TryDisplayBanner();
  void DisplayInCalm();
  void Display(const Done& done);

  IDisposer& _life;
  const Surroundings& _around;
  std::queue<Done> _waiting;
  MissionPopUpBannerView* _shown = nullptr;
  bool _available = false;  // missions done before this start aren't announced again
};

}  // namespace varnholt
