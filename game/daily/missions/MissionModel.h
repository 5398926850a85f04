/*
 * Offers a mission's state as properties to watch, and the numbers to show for it. Progress comes
 * from what is saved and the amount and type from the MissionTable, joined by the requirement's
 * Id. These describe the first completion requirement alone, while Complete waits for all of them.
 */
#pragma once
#include <memory>

#include "base/container/Factory.h"
#include "game/daily/missions/MissionDetailsDto.h"
#include "game/daily/missions/MissionPersistence.h"
#include "game/daily/missions/MissionRequirementsFactory.h"
#include "game/daily/missions/MissionsData.h"
#include "game/reports/analytics/IAnalyticsLogger.h"
#include "game/rewards/gifts/IRewardProcessor.h"

namespace varnholt {

// A mission on its way: it opens, is completed, and pays once.
class MissionModel {
 public:
  using Factory = varnholt::Factory<MissionModel(std::shared_ptr<MissionPersistence> mission,
                                                 const MissionDetailsDto& details)>;
  struct Surroundings {
    const MissionsData& MissionTable;
    const MissionRequirementsFactory& Requirements;
    IRewardProcessor& Rewards;
    IAnalyticsLogger& Diary;
    Scheduler& Time;
  };
  MissionModel(std::shared_ptr<MissionPersistence> mission, const MissionDetailsDto& details, IDisposer& life,
               const Surroundings& around);

  std::int32_t Id() const { return _mission->Id(); }
  const IReadOnlyReactiveProperty<bool>& Unlocked() const { return _unlocked; }
  const IReadOnlyReactiveProperty<bool>& Complete() const { return _complete; }
  const IReadOnlyReactiveProperty<bool>& Claimed() const { return _claimed; }  // from the next frame on
  void Claim();  // nothing happens unless it is complete and has not been paid

  // Of the first thing that it asks for
  const IReadOnlyReactiveProperty<double>& Progress() const { return First().Progress(); }
  // The plain number from the table, which needn't be what Progress has to reach: for a battle
  // level of 10 this is 10, but a progress of 1 is enough, as MissionKind::Steps tells.
  double RequiredValue() const { return Asked().RequiredValue; }
  MissionRequirementType RequirementType() const { return Asked().RequirementType; }
  std::int32_t RequirementSubType() const { return Asked().SubType; }

 private:
  void Unlock();
  // Needs at least one completion requirement, for front() of an empty list is undefined.
  const MissionRequirementPersistence& First() const {
    return _mission->MissionCompletionRequirementPersistences().front();
  }
  const MissionRequirementDto& Asked() const { return _around.MissionTable.GetRequirementById(First().Id()); }

  const std::shared_ptr<MissionPersistence> _mission;
  // A copy, so the caller's details may go; the two references below must outlast the model.
  const MissionDetailsDto _details;
  IDisposer& _life;
  const Surroundings& _around;
  ReactiveProperty<bool> _unlocked, _complete, _claimed;
};

}  // namespace varnholt
