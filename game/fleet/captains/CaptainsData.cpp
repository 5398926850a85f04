#include "game/fleet/captains/CaptainsData.h"

#include <algorithm>
#include <fmt/format.h>
#include <stdexcept>

#include "game/balance/ImportEntityProvider.h"

namespace varnholt {

CaptainsData::CaptainsData(const ImportEntityProvider& tables) {
  for (const auto& captain : tables.GetEntity<CaptainsEntity>().Params) {
    if (!_captains.emplace(captain.CaptainId, captain).second)
      throw std::invalid_argument(fmt::format("Captains has captain {} twice", captain.CaptainId));
    _ids.push_back(captain.CaptainId);
  }
  for (const Level& level : tables.GetEntity<CaptainLevelsEntity>().Params)
    if (!_levels[level.CaptainId].emplace(level.Level, level).second)
      throw std::invalid_argument(
          fmt::format("CaptainLevels has captain {}, level {} twice", level.CaptainId, level.Level));
  for (const Stars& stars : tables.GetEntity<CaptainStarsEntity>().Params)
    if (!_stars[stars.CaptainId].emplace(stars.Stars, stars).second)
      throw std::invalid_argument(
          fmt::format("CaptainStars has captain {}, {} stars twice", stars.CaptainId, stars.Stars));
}

template <class T>
T CaptainsData::Least(std::int32_t captainId, T Stars::*member) const {
  const auto& all = _stars.at(captainId);
  return std::ranges::min_element(all, {}, [member](const auto& row) { return row.second.*member; })->second.*
         member;
}

std::int32_t CaptainsData::LevelCap(std::int32_t captainId, std::int32_t stars) const {
  const std::int32_t cap =
      stars == 0 ? Least(captainId, &Stars::LevelCap) : _stars.at(captainId).at(stars).LevelCap;
  return std::min(cap, _levels.at(captainId).rbegin()->first);
}

float CaptainsData::GetAbilityMultiplier(std::int32_t captainId, std::int32_t stars) const {
  return stars == 0 ? Least(captainId, &Stars::AbilityMultiplier)
                    : _stars.at(captainId).at(stars).AbilityMultiplier;
}

std::int32_t CaptainsData::GetTotalCardsUntil(std::int32_t captainId, std::int32_t stars) const {
  std::int32_t cards = 0;
  for (const auto& [number, row] : _stars.at(captainId))
    if (number <= stars) cards += row.CardCost;
  return cards;
}

std::int32_t CaptainsData::GetLevelForExperience(std::int32_t captainId, double experience) const {
  std::int32_t reached = 0;
  for (const auto& [level, row] : _levels.at(captainId))
    if (row.ExperienceNeeded <= experience) reached = level;
  return reached;
}

}  // namespace varnholt
