/*
 * Leads a mission from locked to open, complete and paid. The constructor watches the unlock
 * requirements, and once these are met, Unlock starts to watch the completion ones; Claim pays,
 * called from outside or, for some missions, by itself a few frames after completion. The flags
 * only ever turn true.
 */
#include "game/daily/missions/MissionModel.h"

#include "game/daily/missions/AllMet.h"

namespace varnholt {

MissionModel::MissionModel(std::shared_ptr<MissionPersistence> mission, const MissionDetailsDto& details,
                           IDisposer& life, const Surroundings& around)
    : _mission(std::move(mission)), _details(details), _life(life), _around(around) {
  _mission->Claimed().IfTrue().Subscribe(
      life, [this] { _around.Time.NextFrame(_life, [this] { _claimed.Set(true); }); });
  WhenAllMet(_life, _around.Requirements, _around.MissionTable,
             _mission->MissionUnlockRequirementPersistences(), [this] { Unlock(); });
}

// What is done before a mission opens doesn't count for it.
void MissionModel::Unlock() {
  _unlocked.Set(true);
  WhenAllMet(_life, _around.Requirements, _around.MissionTable,
             _mission->MissionCompletionRequirementPersistences(), [this] { _complete.Set(true); });
  if (!_around.MissionTable.IsMissionAutoClaim(Id())) return;
  constexpr int kFramesToBeSeen = 5;
  _complete.IfTrue().Subscribe(
      _life, [this] { _around.Time.AfterFrames(_life, kFramesToBeSeen, [this] { Claim(); }); });
}

void MissionModel::Claim() {
  // Asks the saved flag and not _claimed, which follows a frame later: a second call in the same
  // frame would otherwise pay again.
  if (!_complete.Value() || _mission->Claimed().Value()) return;
  _mission->SetClaimed();  // first: whatever happens with the rewards, they are paid once
  const std::vector<RewardItem>& rewards = _around.MissionTable.GetRewardForMission(Id());
  for (const RewardItem& reward : rewards) _around.Rewards.ProcessReward(reward, false);
  _around.Diary.LogMissionRewards(rewards, _details);
}

}  // namespace varnholt
