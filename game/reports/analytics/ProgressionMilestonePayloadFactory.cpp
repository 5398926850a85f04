/*
 * Turns steps of the game into payloads: the first text names the kind of milestone, the map holds
 * its details. Kinds and detail keys come from NameOf, and numbers are written as text because the
 * map holds strings.
 */
#include "game/reports/analytics/ProgressionMilestonePayloadFactory.h"

#include "game/reports/analytics/AnalyticsKeys.h"

namespace varnholt {
namespace {

using Key = AnalyticsKeys;

}  // namespace

ProgressionMilestonePayload ProgressionMilestonePayloadFactory::CreateTutorialCompleted(
    AnalyticsKeys tutorialProgression) const {
  return {NameOf(Key::TutorialStepCompleted), {{NameOf(Key::MilestoneId), NameOf(tutorialProgression)}}};
}

ProgressionMilestonePayload ProgressionMilestonePayloadFactory::CreateDockBought(
    std::int32_t dockNumber) const {
  return {NameOf(Key::DockBought), {{NameOf(Key::DockId), std::to_string(dockNumber)}}};
}

ProgressionMilestonePayload ProgressionMilestonePayloadFactory::CreateMissionCompleted(
    std::int32_t bundle, std::int32_t missionNumber) const {
  // The number is an index that starts at 0. With three missions in the bundle, 0 to 2 are found
  // and 3 throws; -1 becomes a huge number in the cast and throws too.
  const std::int32_t id =
      _missionTable.GetMissionsForBundle(bundle).at(static_cast<std::size_t>(missionNumber));
  return {NameOf(Key::MissionCompleted),
          {{NameOf(Key::Bundle), _missionDescriptions.GetMissionBundleAnalyticsName(bundle)},
           {NameOf(Key::Mission), std::to_string(missionNumber)},
           {NameOf(Key::MissionId), std::to_string(id)}}};
}

ProgressionMilestonePayload ProgressionMilestonePayloadFactory::CreateBattleFought(
    const std::map<std::string, std::string>& context) const {
  // The caller's map is copied as it is, so its keys aren't checked against AnalyticsKeys.
  return {NameOf(Key::BattleFought), context};
}

}  // namespace varnholt
