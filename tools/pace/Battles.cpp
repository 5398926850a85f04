#include "tools/pace/Battles.h"

#include <algorithm>
#include <fmt/format.h>

#include "game/battle/BattleModel.h"
#include "game/battle/BattleShipSelectionModel.h"
#include "game/battle/BattleTutorialModel.h"
#include "game/battle/IShipBattlesLauncher.h"
#include "game/battle/adventure/AdventureCollectibleChoiceGenerator.h"
#include "game/battle/adventure/AdventureUnlockModel.h"

namespace varnholt::pace {
namespace {

constexpr double kSeconds = 20;  // to look at the map, the ships and the result
constexpr double kPatience = 1.6 * 86400;

}  // namespace

Battles::Battles(World& world, Diary& diary) : _world(world), _diary(diary) {
  world.Get<AdventureCollectiblesSelectionTrigger>().OpenTrigger().Subscribe(
      world.Life(), [this](const AdventureCollectiblesSelectionTrigger::Callback& goOn) {
        TakeFind();
        goOn();
      });
}

std::int32_t Battles::Won() const { return _world.Get<SagaBattlesPersistence>().CurrentLevel().Value() - 1; }

double Battles::Fight() {
  if (!_world.Get<EnergyPersistence>().CanBuy(_world.Get<BattleShipConfig>().BattleEnergyCost)) return 0;
  const auto& saga = _world.Get<SagaBattleProvider>();
  _world.Get<ISceneLocationChanger>().SwitchTo(SceneLocation::OpenPreBattle);
  _world.Frame();  // a new day's adventure begins
  const bool fought = (!saga.AllBattlesComplete().Value() && FightSaga(Won() + 1)) || FightAdventure() ||
                      (Won() > 0 && FightSaga(std::max(1, Won() / 5 * 5)));
  _world.Get<ISceneLocationChanger>().SwitchTo(SceneLocation::MainIsland);
  return fought ? kSeconds : 0;
}

void Battles::SetMode(BattleMode mode) {
  auto& selection = _world.Get<IBattleModeSelectionModel>();
  if (selection.SelectedBattleMode().Value() != mode) selection.SwitchBattleSelectionMode();
}

bool Battles::FightSaga(std::int32_t level) {
  SetMode(BattleMode::Saga);
  _world.Get<BattleLevelSelectionModel>().SelectLevel(level);
  const bool isNext = level > Won(), hasWaited = isNext && _world.Now() > _lastWon + kPatience;
  if (!FightOnce(isNext && (_lostAt == level || hasWaited), hasWaited)) return false;
  if (!isNext) return true;
  if (level > Won()) {
    _lostAt = level;
    return true;
  }
  _lastWon = _world.Now();
  _diary.New(Diary::Saga, fmt::format("saga level {}", level));
  if (level == 1) _diary.New(Diary::Feature, "missions");
  if (level == AdventureUnlockModel::kUnlockSagaBattle) _diary.New(Diary::Feature, "adventures");
  return true;
}

bool Battles::FightAdventure() {
  if (!_world.Get<AdventureUnlockModel>().IsUnlocked().Value() ||
      _world.Get<AdventureBattleProvider>().AllBattlesComplete().Value())
    return false;
  SetMode(BattleMode::Adventure);
  return FightOnce(false, false);
}

std::vector<Sailor> Battles::Strongest() const {
  const auto& data = _world.Get<ShipsData>();
  const auto& captains = _world.Get<CaptainsPool>();
  const bool isAdventure =
      _world.Get<IBattleModeSelectionModel>().SelectedBattleMode().Value() == BattleMode::Adventure;
  auto& damaged = _world.Get<AdventureBattleCombatantsPool>();
  std::vector<Sailor> fleet;
  for (const auto& ship : _world.Get<ShipsPoolPersistence>().ShipPool()) {
    if (isAdventure && damaged.IsCombatantDead(ship->Id())) continue;
    Sailor sailor{ship->Id(), {.ShipType = ship->ShipType(), .ShipLevel = ship->Level().Value()}};
    if (const auto id = _world.Get<CaptainAssignmentsPersistence>().GetAssignedCaptain(ship->Id())) {
      const CaptainModel& captain = captains.GetCaptain(*id);
      sailor.ship.CombatantCaptainDto = {*id, captain.Stars().Value(), captain.Level().Value()};
    }
    fleet.push_back(std::move(sailor));
  }
  std::ranges::stable_sort(fleet, std::greater(), [&data](const Sailor& sailor) {
    return data.GetBattlePower(sailor.ship.ShipType, sailor.ship.ShipLevel);
  });
  return fleet;
}

BattlePlan Battles::WithoutThinking(std::vector<Sailor> ships) const {
  auto& luck = _world.Get<IRandomRangeProvider>();
  BattlePlan plan;
  while (!ships.empty()) {
    const auto next = ships.begin() + luck.Range(0, static_cast<std::int32_t>(ships.size()));
    plan.ships.push_back(*next);
    plan.buttons.push_back(luck.Range(0, 120) / 10.);
    ships.erase(next);
  }
  return plan;
}

bool Battles::FightOnce(bool withCare, bool alsoRed) {
  auto& launcher = _world.Get<IShipBattlesLauncher>();
  launcher.Launch();
  auto& selection = _world.InBattle<BattleShipSelectionModel>();
  auto& battle = _world.InBattle<BattleModel>();
  const std::vector<std::string> lastTime = selection.SelectedShips().Items();
  for (const std::string& ship : lastTime) selection.Selected(ship);

  std::vector<Sailor> ships = Strongest();
  ships.resize(std::min(ships.size(), static_cast<std::size_t>(battle.MaxPlayerShips())));
  BattlePlan plan = WithoutThinking(ships);
  if (withCare) {
    const std::int32_t level = _world.Get<BattleLevelSelectionModel>().SelectedLevel().Value();
    const auto& enemies =
        _world.Get<BattleProviderSelectionModel>().SelectedBattleProvider().GetEnemyShips(level);
    const Tactics tactics(_world.Get<ShipsData>(), _world.Get<CaptainsData>(),
                          _world.Get<BattleShipStatsProvider>());
    plan = tactics.Best(ships, enemies);
  }
  for (std::int32_t slot = 0; const Sailor& sailor : plan.ships) {
    selection.SetSelectedSlot(++slot);
    selection.Selected(sailor.id);
  }
  using enum BattleShipPossibleOutcome;
  const BattleShipPossibleOutcome outcome = battle.ShipBattlePossibleOutcome().Value();
  const bool fights = outcome == Neutral || outcome == Win || (outcome == Loose && alsoRed);
  if (fights) {
    _world.Get<BattleTutorialModel>().SetBattleTutorialComplete();
    battle.StartBattle();
    const double start = _world.Now();
    const auto& fight = _world.InBattle<varnholt::Fight>();
    while (!fight.IsOver()) {
      _world.Frame();
      for (const auto& ship : fight.Player().Ships())
        if (!fight.IsOver() && ship->IsAlive() &&
            _world.Now() - start >= plan.buttons[static_cast<std::size_t>(ship->Slot() - 1)])
          ship->TriggerAbility();
    }
  }
  launcher.CloseBattle();
  return fights;
}

// Early on the best find is one that grows with each battle, near the end one that helps at once. Mending
// counts as far as something is damaged.
void Battles::TakeFind() {
  using enum AdventureCollectibleType;
  const std::int32_t level = _world.Get<AdventureBattlePersistence>().LevelOfFinds();
  double missing = 0;
  for (const auto& ship : _world.Get<AdventureBattlePersistence>().Combatants())
    if (!ship->IsDead().Value()) missing -= ship->HealthDeviation().Value();
  double health = 0;
  const auto& data = _world.Get<ShipsData>();
  for (const Sailor& sailor : Strongest())
    health += data.GetHealth(sailor.ship.ShipType, sailor.ship.ShipLevel);
  const auto worth = [&](const CollectibleDto& find) {
    if (GrowsWithBattles(find.CollectibleType)) return find.Modifier * (10 - level) / 2;
    if (find.CollectibleType == HealInstant) return std::min(find.Modifier, missing / health);
    if (find.CollectibleType == HealAfterBattle)
      return std::min(find.Modifier, missing / health) * (10 - level) / 2;
    return find.Modifier;
  };
  const auto finds = _world.Get<AdventureCollectibleChoiceGenerator>().GenerateChoices(level, 3);
  _world.Get<AdventureCollectiblesPool>().SelectCollectible(*std::ranges::max_element(finds, {}, worth));
  _world.Get<AdventureBonusCollectibleEffectModel>().ApplyAfterBattleEffects();
}

}  // namespace varnholt::pace
