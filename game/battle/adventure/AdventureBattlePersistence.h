#pragma once
#include <memory>

#include "base/time/WallClock.h"
#include "game/battle/IBattleFormation.h"
#include "game/battle/adventure/AdventureBattleData.h"
#include "game/battle/adventure/AdventureBattleSavegame.h"
#include "game/battle/adventure/AdventureBonusCollectibleData.h"
#include "game/battle/adventure/AdventureCombatantPersistence.h"

namespace varnholt {

// The adventure of the day: ten battles in a row, with the damage carried on and what was found on the way.
class AdventureBattlePersistence final : public IBattleFormation {
 public:
  using Combatant = std::shared_ptr<AdventureCombatantPersistence>;
  AdventureBattlePersistence(IDisposer& life, AdventureBattleSavegame& savegame,
                             const AdventureBattleData& adventureTable,
                             const AdventureBonusCollectibleData& collectibleTable, const WallClock& clock);

  const IReadOnlyReactiveProperty<std::int32_t>& CurrentLevel() const { return _currentLevel; }  // to be won
  void SetLevelComplete();
  // Adventures that were won to the end; the next ones are harder.
  const IReadOnlyReactiveProperty<std::int32_t>& CurrentEvolution() const { return _currentEvolution; }
  // Days on which the player has tried this one.
  const IReadOnlyReactiveProperty<std::int32_t>& Attempts() const { return _attempts; }
  void IncreaseAttempts();

  // Whether the player has yet to choose what he takes along from the battle that he won last. It waits for
  // him, however he left.
  bool OwesFind() const { return _savegame.OwesFind; }
  void SetOwesFind(bool owes) { _savegame.OwesFind = owes; }
  // The level by which finds grow. As long as he has yet to choose, it is still the one that he won.
  std::int32_t LevelOfFinds() const { return _currentLevel.Value() - (OwesFind() ? 1 : 0); }
  const ReactiveCollection<AdventureCollectibleSavegame>& Collectibles() const { return _collectibles; }
  void AddCollectible(AdventureCollectibleType type, std::int32_t grade, std::int32_t levelAcquired);
  const ReactiveCollection<Combatant>& Combatants() const { return _combatants; }
  AdventureCombatantPersistence& AddCombatant(const std::string& shipId);

  // It begins anew, with the ships that fight in the saga.
  void Reset(const std::vector<std::string>& formation);
  // By the player's clock.
  const IReadOnlyReactiveProperty<DateTime>& LastReset() const { return _lastReset; }
  bool IsOfToday() const { return _lastReset.Value().Date() >= _clock.Today(); }

  const std::vector<std::string>& BattleFormation() const override { return _savegame.BattleFormation; }
  void SetBattleFormation(const std::vector<std::string>& shipIds) override {
    _savegame.BattleFormation = shipIds;
  }

  void SetCurrentLevel(std::int32_t level) {  // these two are for testers
    SetOwesFind(false);
    _currentLevel.Set(level);
    SetBattleFormation({});
  }
  void SetCurrentEvolution(std::int32_t value) { _currentEvolution.Set(value); }

 private:
  IDisposer& _life;
  AdventureBattleSavegame& _savegame;
  const AdventureBattleData& _adventureTable;
  const WallClock& _clock;
  ReactiveProperty<std::int32_t> _currentLevel, _currentEvolution, _attempts;
  ReactiveProperty<DateTime> _lastReset, _attemptDate;
  ReactiveCollection<AdventureCollectibleSavegame> _collectibles;
  ReactiveCollection<Combatant> _combatants;
  // Whoever still holds a ship's record of the last adventure may go on using it.
  std::list<AdventureCombatantSavegame> _past;
};

}  // namespace varnholt
