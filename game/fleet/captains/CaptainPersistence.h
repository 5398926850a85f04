#pragma once
#include <algorithm>
#include <utility>

#include "base/reactive/ReactiveExtensions.h"
#include "game/fleet/captains/CaptainSavegame.h"
#include "game/fleet/captains/CaptainsData.h"

namespace varnholt {

// A captain, as the savegame knows them. Stars and experience are told again whenever something was given,
// also when it changed nothing. Nobody has more stars than there are.
class CaptainPersistence {
 public:
  CaptainPersistence(IDisposer& life, CaptainSavegame& record, const CaptainsData& captainTable)
      : _captainId(record.Id),
        _captainTable(captainTable),
        _ownedCards(Remembered(life, record.CardsOwned)),
        _stars(Remembered(life, record.Stars = Possible(record.Stars))),
        _experience(Remembered(life, record.Experience = std::max(record.Experience, 0.))) {}

  std::int32_t CaptainId() const { return _captainId; }
  const IReadOnlyReactiveProperty<std::int32_t>& OwnedCards() const { return _ownedCards; }  // not yet spent
  const IReadOnlyReactiveProperty<std::int32_t>& Stars() const { return _stars; }  // without one: not hired
  const IReadOnlyReactiveProperty<double>& Experience() const { return _experience; }

  void AddStars(std::int32_t amount) { SetStars(std::int64_t{_stars.Value()} + amount); }
  void SetStars(std::int64_t stars) { _stars.SetForced(Possible(stars)); }
  void AddCards(std::int32_t amount) { _ownedCards.Set(_ownedCards.Value() + amount); }
  void DeductCards(std::int32_t amount) { AddCards(-amount); }
  void AddExperience(std::int32_t amount) {  // as much as the stars allow
    const double most =
        _captainTable.GetExperienceCost(_captainId, _captainTable.LevelCap(_captainId, _stars.Value()));
    const double had = _experience.Value();
    _experience.SetForced(std::max(had, std::min(had + amount, most)));
  }

  // For testers
  void CheatSetCards(std::int32_t cards) { _ownedCards.Set(cards); }
  void CheatSetExperience(double experience) { _experience.SetForced(experience); }

 private:
  std::int32_t Possible(std::int64_t stars) const {
    return static_cast<std::int32_t>(
        std::clamp<std::int64_t>(stars, 0, _captainTable.GetMaxStars(_captainId)));
  }

  std::int32_t _captainId;
  const CaptainsData& _captainTable;
  ReactiveProperty<std::int32_t> _ownedCards, _stars;
  ReactiveProperty<double> _experience;
};

}  // namespace varnholt
