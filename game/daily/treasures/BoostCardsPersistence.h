#pragma once
#include <map>

#include "base/reactive/ReactiveCollection.h"
#include "base/time/WallClock.h"
#include "game/economy/boosts/BoostCardsPoolSavegame.h"

namespace varnholt {

// The treasures that the player owns, and when each was last played.
class BoostCardsPersistence {
 public:
  BoostCardsPersistence(IDisposer& life, BoostCardsPoolSavegame& savegame, const WallClock& clock)
      : _life(life), _savegame(savegame), _clock(clock) {
    for (BoostCardSavegame& card : savegame.BoostCardSavegames) Keep(card);
  }

  const ReactiveCollection<std::int32_t>& AcquiredBoostCards() const { return _acquired; }
  void AcquireBoostCard(std::int32_t boostCardId) {  // nothing happens when the player has it
    if (!_cards.contains(boostCardId))
      Keep(_savegame.BoostCardSavegames.emplace_back(BoostCardSavegame{boostCardId, {}}));
  }
  // The beginning of time for one that was never played.
  const IReadOnlyReactiveProperty<DateTime>& GetLastActivatedTime(std::int32_t boostCardId) const {
    return _cards.at(boostCardId);
  }
  void SetBoostCardActivatedNow(std::int32_t boostCardId) { _cards.at(boostCardId).Set(_clock.UtcNow()); }

 private:
  void Keep(BoostCardSavegame& card) {
    if (_cards.emplace(card.Id, _clock.RememberedMoment(_life, card.ActivatedTimestamp)).second)
      _acquired.Add(card.Id);
  }

  IDisposer& _life;
  BoostCardsPoolSavegame& _savegame;
  const WallClock& _clock;
  std::map<std::int32_t, ReactiveProperty<DateTime>> _cards;  // when each was played
  ReactiveCollection<std::int32_t> _acquired;
};

}  // namespace varnholt
