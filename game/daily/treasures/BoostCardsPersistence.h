#pragma once
#include <map>

#include "base/reactive/ReactiveCollection.h"
#include "base/reactive/ReactiveProperty.h"
#include "base/reactive/Scheduler.h"
#include "game/economy/boosts/BoostCardsPoolSavegame.h"

namespace varnholt {

// The treasures that the player owns, and when each was last played.
class BoostCardsPersistence {
 public:
  BoostCardsPersistence(BoostCardsPoolSavegame& savegame, const Scheduler& clock)
      : _savegame(savegame), _clock(clock) {
    for (BoostCardSavegame& card : savegame.BoostCardSavegames) Keep(card);
  }

  const ReactiveCollection<std::int32_t>& AcquiredBoostCards() const { return _acquired; }
  void AcquireBoostCard(std::int32_t boostCardId) {  // nothing happens when the player has it
    if (!_cards.contains(boostCardId))
      Keep(_savegame.BoostCardSavegames.emplace_back(BoostCardSavegame{boostCardId, {}}));
  }
  // Long ago, before the first time.
  const IReadOnlyReactiveProperty<DateTime>& GetLastActivatedTime(std::int32_t boostCardId) const {
    return _cards.at(boostCardId).activated;
  }
  void SetBoostCardActivatedNow(std::int32_t boostCardId) {
    const Card& card = _cards.at(boostCardId);
    card.savegame->ActivatedTimestamp.SetTime(_clock.UtcNow());
    card.activated.Set(_clock.UtcNow());
  }

 private:
  struct Card {
    BoostCardSavegame* savegame;
    ReactiveProperty<DateTime> activated;
  };
  void Keep(BoostCardSavegame& card) {
    if (_cards.emplace(card.Id, Card{&card, ReactiveProperty(card.ActivatedTimestamp.Time())}).second)
      _acquired.Add(card.Id);
  }

  BoostCardsPoolSavegame& _savegame;
  const Scheduler& _clock;
  std::map<std::int32_t, Card> _cards;
  ReactiveCollection<std::int32_t> _acquired;
};

}  // namespace varnholt
