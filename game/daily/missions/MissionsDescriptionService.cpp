#include "game/daily/missions/MissionsDescriptionService.h"

#include <algorithm>
#include <array>
#include <fmt/format.h>
#include <stdexcept>

#include "base/collections/DoubleExtensions.h"
#include "game/daily/missions/MissionKind.h"

namespace varnholt {
namespace {

using enum MissionKind::Value;

struct BundleName {
  std::int32_t id;
  const char *term, *analytics;
};
constexpr std::array kBundles{BundleName{1000, "MissionBundleGoldMissions", "GoldMissions"},
                              BundleName{2000, "MissionBundleGemMissions", "GemMissions"},
                              BundleName{3000, "MissionBundleConsecutivelogins", "ConsecutiveLogins"},
                              BundleName{4000, "MissionBundleDock", "BundleDock"},
                              BundleName{5000, "MissionBundleBattleProgression", "BattleProgression"},
                              BundleName{6000, "MissionBundleBattleAmount", "BattleAmount"},
                              BundleName{7000, "MissionBundleAdWatcher", "AdWatcher"},
                              BundleName{8000, "MissionBundleTutorial", "TutorialMissions"}};

const BundleName& NameOf(std::int32_t bundleId) {
  const auto name = std::ranges::find(kBundles, bundleId, &BundleName::id);
  if (name == kBundles.end()) throw std::logic_error(fmt::format("Bundle Id not set {}", bundleId));
  return *name;
}

const MissionKind& Shown(MissionRequirementType type, const char* where) {
  const MissionKind& kind = MissionKind::Of(type);
  if (kind.Says.Value == Hidden)
    throw std::logic_error(fmt::format("{} can't be used in {}", kind.Says.Term, where));
  return kind;
}

}  // namespace

std::string MissionsDescriptionService::GetMissionBundleName(std::int32_t bundleId) const {
  return _texts.Get(NameOf(bundleId).term);
}

std::string MissionsDescriptionService::GetMissionBundleAnalyticsName(std::int32_t bundleId) const {
  return NameOf(bundleId).analytics;
}

std::string MissionsDescriptionService::GetMissionDescription(MissionRequirementType requirementType,
                                                              std::int32_t requirementSubType,
                                                              double requiredValue) const {
  const MissionKind::Sentence& says = Shown(requirementType, "GetMissionDescription").Says;
  const std::int32_t whole = WholePart(requiredValue);
  std::string value;
  switch (says.Value) {
    case Hidden:
    case Deed:
      return _texts.Get(says.Term);
    case Ship:
      value = _texts.Get(_shipTable.GetName(requirementSubType));
      break;
    case Battle:
    case Number:
      value = LogText(whole);
      break;
    case Gold:
      value = LocalizationKeys::Cash(requiredValue);
      break;
    case Gems:
      value = LocalizationKeys::SuperCash(requiredValue);
      break;
    case Energy:
      value = LocalizationKeys::Energy(whole);
      break;
  }
  if (says.StaysOnOneLine) return _texts.MissionOnOneLine(says.Term, value);
  return whole == 1 && says.TermForOne ? _texts.Get(says.TermForOne) : _texts.MissionToDo(says.Term, value);
}

// Deeds are counted on after the goal is reached: 12/10. Amounts of money and energy stop there.
std::string MissionsDescriptionService::GetMissionProgressText(MissionRequirementType requirementType,
                                                               double progress, double requiredValue) const {
  const MissionKind& kind = Shown(requirementType, "GetMissionProgressText");
  const double steps = kind.Steps(requiredValue);
  if (kind.Says.Value > Number) progress = std::min(progress, steps);
  return _texts.XOutOfY(NumberFormatter::MinifyOwned(progress), NumberFormatter::MinifyFormat(steps));
}

}  // namespace varnholt
