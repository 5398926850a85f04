#pragma once
#include "base/reactive/CombineLatest.h"
#include "game/fleet/captains/CaptainAssignmentsPersistence.h"
#include "game/fleet/captains/CaptainPersistence.h"

namespace varnholt {

// The rules a captain lives by: cards become stars, experience becomes levels, and both make the ability
// stronger. The first star hires the captain.
class CaptainModel {
 public:
  CaptainModel(IDisposer& life, CaptainPersistence& captain, const CaptainsData& captainTable,
               const CaptainAssignmentsPersistence& assignments);

  std::int32_t Id() const { return _captain.CaptainId(); }
  varnholt::CaptainAbilityType CaptainAbilityType() const {
    return _captainTable.GetAbilityByCaptainId(Id());
  }
  const IReadOnlyReactiveProperty<double>& AbilityValue() const { return _abilityValue; }
  const IReadOnlyReactiveProperty<std::optional<std::string>>& AssignedShip() const { return _assignedShip; }

  const IReadOnlyReactiveProperty<std::int32_t>& Stars() const { return _captain.Stars(); }
  const IReadOnlyReactiveProperty<std::int32_t>& OwnedCards() const { return _captain.OwnedCards(); }
  const IReadOnlyReactiveProperty<std::int32_t>& CardsForNextLevel() const { return _cardsForNextLevel; }
  const IReadOnlyReactiveProperty<bool>& IsAtMaxStars() const { return _isAtMaxStars; }
  std::int32_t TotalOwnedCards() const {  // also those that have become stars
    return _captainTable.GetTotalCardsUntil(Id(), Stars().Value()) + OwnedCards().Value();
  }
  float CardsProgress() const {  // towards the next star
    const std::int32_t needed = CardsForNextLevel().Value();
    return needed == 0 ? 1
                       : std::min(1.f, static_cast<float>(OwnedCards().Value()) / static_cast<float>(needed));
  }
  void AddCards(std::int32_t amount);
  void AddStars(std::int32_t amount) { _captain.AddStars(amount); }  // without cards

  const IReadOnlyReactiveProperty<std::int32_t>& Level() const { return _level; }
  const IReadOnlyReactiveProperty<std::int32_t>& LevelCap() const { return _levelCap; }  // with these stars
  const IReadOnlyReactiveProperty<bool>& IsAtLevelCap() const { return _isAtLevelCap; }
  const IReadOnlyReactiveProperty<double>& Experience() const { return _captain.Experience(); }
  // 0 at the cap
  const IReadOnlyReactiveProperty<double>& ExperienceLeftTillNextLevel() const { return _experienceLeft; }
  const IReadOnlyReactiveProperty<double>& CurrentLevelExperienceGap() const { return _experienceGap; }
  const IReadOnlyReactiveProperty<double>& CurrentExperienceProgress() const { return _progress; }  // 0..1
  void GainExperience(double experience);

  // Before and after the last gain; equal when it wasn't enough for a change.
  template <class T>
  using Change = IReadOnlyReactiveProperty<std::pair<T, T>>;
  const Change<std::int32_t>& StarsChange() const { return _starsChange; }
  const Change<std::int32_t>& LevelChange() const { return _levelChange; }
  const Change<double>& ExperienceChange() const { return _experienceChange; }
  const Change<float>& ExperienceProgressChange() const { return _progressChange; }

 private:
  // Asks again after each gain of stars or experience: then the level is told, also when it stays the same.
  template <class T>
  IReadOnlyReactiveProperty<T> Following(IDisposer& life, T (CaptainModel::*ask)() const) {
    return ToProperty(CombineAsUnit(_level, Stars()).Select([this, ask](Unit) { return (this->*ask)(); }),
                      life);
  }
  double Ability() const;
  std::int32_t CardsWanted() const;
  std::int32_t Cap() const { return _captainTable.LevelCap(Id(), Stars().Value()); }
  bool MaxStars() const { return Stars().Value() == _captainTable.GetMaxStars(Id()); }
  bool AtCap() const { return _level.Value() >= Cap(); }
  double ExperienceWanted() const { return AtCap() ? 0 : From(_level.Value() + 1) - Experience().Value(); }
  double LevelGap() const { return AtCap() ? 0 : From(_level.Value() + 1) - From(_level.Value()); }
  double Progress() const { return Stars().Value() == 0 ? 0 : ProgressAt(Experience().Value()); }

  std::int32_t LevelFor(double experience) const {
    return _captainTable.GetLevelForExperience(Id(), experience);
  }
  double From(std::int32_t level) const { return _captainTable.GetExperienceCost(Id(), level); }
  double ProgressAt(double experience) const;

  CaptainPersistence& _captain;
  const CaptainsData& _captainTable;
  ReactiveProperty<std::int32_t> _level;
  IReadOnlyReactiveProperty<std::optional<std::string>> _assignedShip;
  IReadOnlyReactiveProperty<double> _abilityValue;
  IReadOnlyReactiveProperty<std::int32_t> _cardsForNextLevel, _levelCap;
  IReadOnlyReactiveProperty<bool> _isAtMaxStars, _isAtLevelCap;
  IReadOnlyReactiveProperty<double> _experienceLeft, _experienceGap, _progress;
  Change<std::int32_t> _starsChange, _levelChange;
  Change<double> _experienceChange;
  Change<float> _progressChange;
};

}  // namespace varnholt
