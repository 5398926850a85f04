#include "game/battle/adventure/AdventureBattlePersistence.h"

#include <algorithm>

namespace varnholt {
namespace {

// Corrects what no adventure can have come to, such as a find of a newer game: it would keep the map closed.
AdventureBattleSavegame& Possible(AdventureBattleSavegame& savegame, const AdventureBattleData& data,
                                  const AdventureBonusCollectibleData& finds) {
  const std::int32_t last = data.BattlesPerAdventure();
  savegame.CurrentLevel = std::clamp(savegame.CurrentLevel, 1, last + 1);
  savegame.CurrentEvolution = std::clamp(savegame.CurrentEvolution, 0, data.MaxEvolution());
  savegame.OwesFind = savegame.OwesFind && savegame.CurrentLevel > 1 && savegame.CurrentLevel <= last;
  std::erase_if(savegame.CollectibleSavegames, [&finds](const AdventureCollectibleSavegame& find) {
    return !finds.HasCollectible(find.CollectibleType, find.Grade);
  });
  for (AdventureCollectibleSavegame& find : savegame.CollectibleSavegames)
    find.AcquiredAtBattleLevel = std::clamp(find.AcquiredAtBattleLevel, 1, last);
  for (AdventureCombatantSavegame& ship : savegame.CombatantSavegames)
    ship.HealthDeviation = std::min(ship.HealthDeviation, 0.);
  return savegame;
}

}  // namespace

AdventureBattlePersistence::AdventureBattlePersistence(IDisposer& life, AdventureBattleSavegame& savegame,
                                                       const AdventureBattleData& adventureTable,
                                                       const AdventureBonusCollectibleData& collectibleTable,
                                                       const WallClock& clock)
    : _life(life),
      _savegame(Possible(savegame, adventureTable, collectibleTable)),
      _adventureTable(adventureTable),
      _clock(clock),
      _currentLevel(Remembered(life, savegame.CurrentLevel)),
      _currentEvolution(Remembered(life, savegame.CurrentEvolution)),
      _attempts(Remembered(life, savegame.Attempts)),
      _lastReset(clock.RememberedDay(life, savegame.LastReset)),
      _attemptDate(clock.RememberedDay(life, savegame.AttemptDate)),
      _collectibles(savegame.CollectibleSavegames) {
  for (AdventureCombatantSavegame& record : savegame.CombatantSavegames)
    _combatants.Add(std::make_shared<AdventureCombatantPersistence>(life, record));
}

void AdventureBattlePersistence::SetLevelComplete() {
  _currentLevel.Set(_currentLevel.Value() + 1);
  if (_currentLevel.Value() <= _adventureTable.BattlesPerAdventure()) return;
  _currentEvolution.Set(std::min(_currentEvolution.Value() + 1, _adventureTable.MaxEvolution()));
  _attempts.Set(1);
}

void AdventureBattlePersistence::IncreaseAttempts() {
  if (_attemptDate.Value().Date() >= _clock.Today()) return;
  _attempts.Set(_attempts.Value() + 1);
  _attemptDate.Set(_clock.LocalNow());
}

void AdventureBattlePersistence::AddCollectible(AdventureCollectibleType type, std::int32_t grade,
                                                std::int32_t levelAcquired) {
  _savegame.CollectibleSavegames.push_back({type, levelAcquired, grade});
  _collectibles.Add(_savegame.CollectibleSavegames.back());
}

AdventureCombatantPersistence& AdventureBattlePersistence::AddCombatant(const std::string& shipId) {
  _savegame.CombatantSavegames.push_back({.ShipId = shipId});
  const auto combatant =
      std::make_shared<AdventureCombatantPersistence>(_life, _savegame.CombatantSavegames.back());
  _combatants.Add(combatant);
  return *combatant;
}

void AdventureBattlePersistence::Reset(const std::vector<std::string>& formation) {
  SetOwesFind(false);
  _savegame.CollectibleSavegames.clear();
  _collectibles.Clear();
  _past.splice(_past.end(), _savegame.CombatantSavegames);
  _combatants.Clear();
  _currentLevel.Set(1);
  _lastReset.Set(_clock.LocalNow());
  SetBattleFormation(formation);
}

}  // namespace varnholt
