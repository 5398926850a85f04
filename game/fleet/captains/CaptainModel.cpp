#include "game/fleet/captains/CaptainModel.h"

#include <algorithm>
#include <cmath>
#include <limits>

namespace varnholt {

CaptainModel::CaptainModel(IDisposer& life, CaptainPersistence& captain, const CaptainsData& captainTable,
                           const CaptainAssignmentsPersistence& assignments)
    : _captain(captain),
      _captainTable(captainTable),
      _level(LevelFor(Experience().Value())),
      _assignedShip(
          ToProperty(assignments.CaptainAssignments().ObserveCountChanged(true).Select(
                         [this, &assignments](std::int32_t) { return assignments.GetAssignedShip(Id()); }),
                     life)),
      _abilityValue(Following(life, &CaptainModel::Ability)),
      _cardsForNextLevel(Following(life, &CaptainModel::CardsWanted)),
      _levelCap(Following(life, &CaptainModel::Cap)),
      _isAtMaxStars(Following(life, &CaptainModel::MaxStars)),
      _isAtLevelCap(Following(life, &CaptainModel::AtCap)),
      _experienceLeft(Following(life, &CaptainModel::ExperienceWanted)),
      _experienceGap(Following(life, &CaptainModel::LevelGap)),
      _progress(Following(life, &CaptainModel::Progress)),
      _starsChange(ToProperty(Stars().Pairwise(), life)),
      _levelChange(ToProperty(_level.Pairwise(), life)),
      _experienceChange(ToProperty(Experience().Pairwise(), life)),
      _progressChange(
          ToProperty(Experience().Pairwise().Select([this](const std::pair<double, double>& gain) {
            return std::pair(static_cast<float>(ProgressAt(gain.first)),
                             static_cast<float>(ProgressAt(gain.second)));
          }),
                     life)) {
  Experience().Skip(1).Subscribe(life, [this](double experience) { _level.SetForced(LevelFor(experience)); });
}

double CaptainModel::Ability() const {
  return _captainTable.GetAbilityBaseValue(Id(), _level.Value()) *
         _captainTable.GetAbilityMultiplier(Id(), Stars().Value());
}

std::int32_t CaptainModel::CardsWanted() const {
  return MaxStars() ? 0 : _captainTable.GetCardCostForStars(Id(), Stars().Value() + 1);
}

double CaptainModel::ProgressAt(double experience) const {
  const std::int32_t level = LevelFor(experience);
  return level >= Cap() ? 1 : (experience - From(level)) / (From(level + 1) - From(level));
}

void CaptainModel::AddCards(std::int32_t amount) {
  _captain.AddCards(amount);
  std::int32_t stars = Stars().Value();
  while (stars < _captainTable.GetMaxStars(Id())) {
    const std::int32_t cost = _captainTable.GetCardCostForStars(Id(), stars + 1);
    if (OwnedCards().Value() < cost) break;
    _captain.DeductCards(cost);
    ++stars;
  }
  _captain.SetStars(stars);
}

void CaptainModel::GainExperience(double experience) {
  constexpr double kMost = std::numeric_limits<std::int32_t>::max();
  _captain.AddExperience(static_cast<std::int32_t>(std::min(std::floor(experience), kMost)));
}

}  // namespace varnholt
