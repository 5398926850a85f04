#pragma once
#include "game/daily/missions/MissionController.h"
#include "game/daily/missions/MissionsPanelView.h"
#include "game/daily/missions/MissionsToClaim.h"
#include "game/daily/missions/MissionsUnlockModel.h"
#include "game/screen/panels/PanelController.h"

namespace varnholt {

// Shows the missions of the day, or the long ones with those first whose reward waits. The panel stays with
// what the player looked at last, unless only the others have a reward to fetch.
class MissionsPanelController final : public PanelController<MissionsPanelView> {
 public:
  struct Surroundings {
    const MissionBundlePool& MissionLines;
    const DailyMissionsPoolModel& DailyMissions;
    const MissionsToClaim& ToClaim;
    const MissionsUnlockModel& MissionsUnlock;
    const MissionController& Missions;
    const MissionsDescriptionService& MissionDescriptions;
    const MissionTexts& Texts;
    const ViewLoader& Loader;
  };
  MissionsPanelController(IDisposer& life, const Lazy<MissionsPanelView>& view,
                          const PanelFramework& framework, const Surroundings& around)
      : PanelController(life, view, framework, PanelOpenStrategy::ReplaceTopMostPanel),
        _around(around),
        // Before there are missions of the day it begins with the long ones.
        _shown(around.MissionsUnlock.DailyMissionsUnlocked().Value()
                   ? MissionTypeFilter::DailyMissions
                   : MissionTypeFilter::ProgressionMissions),
        _filter(life) {}

 private:
  enum class MissionTypeFilter { DailyMissions, ProgressionMissions };
  void Show(IDisposer& open) override;
  void SelectTab(MissionTypeFilter filter);
  void ShowDailyMissions();
  void ShowBundles();
  void ShowBundle(const MissionBundleModel& bundle);
  void SortBundles();  // a reward that waits stands above
  MissionItemView& AddRow();
  // Follows whatever mission is active there.
  template <class T>
  void Follow(const T& place, MissionItemView& row);

  const Surroundings& _around;
  MissionTypeFilter _shown;
  CustomLifecycle _filter;  // as long as that tab is shown
  std::vector<std::unique_ptr<MissionItemView>> _rows;
  std::vector<std::pair<const MissionBundleModel*, MissionItemView*>> _bundles;
};

}  // namespace varnholt
