#include "game/daily/missions/DailyMissionsPoolModel.h"

#include <algorithm>

namespace varnholt {

void DailyMissionsPoolModel::Initialize() {
  _around.Unlock.DailyMissionsUnlocked().IfTrue().First().Subscribe(_life, [this] { Begin(); });
}

void DailyMissionsPoolModel::Begin() {
  constexpr std::size_t K_targetMissionSlotCount = 3;
  auto& slots = _around.Missions.DailyMissionSlotPersistences();
  while (slots.size() < K_targetMissionSlotCount) _around.Missions.AddDailyMissionSlot();
  for (DailyMissionSlotPersistence& slot : slots) _slots.Add(_around.MakeSlot(slot));
  BeginDay();
  _around.Calendar.LastCollectedTimestamp().Skip(1).Subscribe(_life, [this] { DrawAnewWhatCannotBeDone(); });
}

void DailyMissionsPoolModel::BeginDay() {
  const DateTime today = _around.Clock.Today();
  const auto isEmpty = [](const Slot& slot) { return !slot->ActiveMission().Value(); };
  if (_around.Missions.LastMissionReroll().Date() < today || std::ranges::any_of(_slots, isEmpty)) {
    Draw();
    _around.Missions.SetLastMissionReroll(today);
  }
  DrawAnewWhatCannotBeDone();
  for (const Slot& slot : _slots)
    if (IsDue(*slot)) slot->QueueMissionReset();
  _midnight.Await([this] { BeginDay(); });
}

void DailyMissionsPoolModel::Draw() {
  Kinds before = ActiveKinds(), drawn;
  // On the first day the calendar's gift may be taken already, and there are hardly any gems to spend.
  if (before.empty())
    before = {MissionRequirementType::CollectXDailyRewards, MissionRequirementType::GemsSpent};
  for (const Slot& slot : _slots) DrawFor(*slot, before, drawn);
}

void DailyMissionsPoolModel::DrawFor(DailyMissionSlotModel& slot, const Kinds& before, Kinds& drawn) {
  Kinds known = before;
  known.insert(drawn.begin(), drawn.end());
  auto candidates = Candidates(known);
  if (candidates.empty())
    candidates = Candidates(drawn);  // few kinds: rather yesterday's than twice the same
  if (candidates.empty()) return;
  RandomGenerator<MissionsData::DailyMission> luck(_around.Luck);
  for (const auto& candidate : candidates) luck.AddOutcome(candidate, 1);
  const auto [missionId, type] = luck.GetRandom();
  drawn.insert(type);
  slot.QueueMission(missionId);
}

// Who claims yesterday's reward late gets today's mission then. It must not ask for a gift that is taken
// already.
void DailyMissionsPoolModel::DrawAnewWhatCannotBeDone() {
  if (!_around.Calendar.IsCollectedToday()) return;
  Kinds queued;
  std::vector<Slot> impossible;
  for (const Slot& slot : _slots) {
    if (!IsDue(*slot)) continue;
    for (const auto& [id, type] : _around.Data.GetDailyMissionRequirementTypePairs()) {
      if (id != slot->QueuedMission()) continue;
      queued.insert(type);
      if (type == MissionRequirementType::CollectXDailyRewards) impossible.push_back(slot);
    }
  }
  for (const Slot& slot : impossible) DrawFor(*slot, ActiveKinds(), queued);
}

DailyMissionsPoolModel::Kinds DailyMissionsPoolModel::ActiveKinds() const {
  Kinds kinds;
  for (const Slot& slot : _slots)
    if (const auto& mission = slot->ActiveMission().Value()) kinds.insert(mission->RequirementType());
  return kinds;
}

std::vector<MissionsData::DailyMission> DailyMissionsPoolModel::Candidates(const Kinds& without) const {
  std::vector<MissionsData::DailyMission> candidates;
  for (const auto& mission : _around.Data.GetDailyMissionRequirementTypePairs())
    if (!without.contains(mission.second)) candidates.push_back(mission);
  return candidates;
}

}  // namespace varnholt
