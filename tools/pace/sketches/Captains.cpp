/*
 * Spends captain coins on random captain cards and keeps the captains on the ships where they are
 * worth most. Draw pays, picks a captain by weight and passes him to AddCard, which ends in
 * Assign, so a new card is followed at once by a fresh look at who sails where. Assign works out
 * the whole distribution anew from the current captains and ships and writes it only if it differs
 * from the stored one.
 */
#include "tools/pace/sketches/Captains.h"

#include <algorithm>
#include <fmt/format.h>

#include "base/random/RandomGenerator.h"
#include "game/balance/CaptainGatchaChancesEntity.h"
#include "game/balance/CaptainGatchaIdentifierEntity.h"
#include "game/balance/ImportEntityProvider.h"
#include "game/captains/CaptainsPool.h"
#include "game/economy/CaptainCashPersistence.h"
#include "game/fleet/ShipModelPool.h"

namespace varnholt::pace::sketches {

double Captains::Draw() {
  const auto& tables = _world.Get<ImportEntityProvider>();
  // Both are read once per process and shared by all later worlds. They are copies, so they stay
  // valid when the world they came from is gone.
  static const double price = tables.GetEntity<CaptainGatchaIdentifierEntity>().Params.front().Cost;
  static const auto chances = tables.GetEntity<CaptainGatchaChancesEntity>().Params;
  auto& coins = _world.Get<CaptainCashPersistence>();
  if (!coins.CanBuy(price)) return 0;
  coins.Deduct(price);
  _diary.New(Diary::Feature, "captains");
  RandomGenerator<std::int32_t> draw(_world.Get<IRandomRangeProvider>());
  for (const auto& chance : chances) {
    // These two stay out of the draw until they have a star.
    const bool comesByItself = chance.CaptainId == 1 || chance.CaptainId == 4;
    if (!comesByItself || _world.Get<CaptainsPool>().GetCaptain(chance.CaptainId).Stars().Value() > 0)
      draw.AddOutcome(chance.CaptainId, chance.Weight);
  }
  AddCard(draw.GetRandom());
  return 4;
}

void Captains::AddCard(std::int32_t captain) {
  _world.Get<CaptainsPool>().GetCaptain(captain).AddCards(1);
  Assign();
}

void Captains::Assign() {
  std::vector<const CaptainModel*> fighters, traders;
  for (const CaptainModel* captain : _world.Get<CaptainsPool>().HiredCaptainModels().Items())
    (IsMapAbility(captain->CaptainAbilityType()) ? traders : fighters).push_back(captain);
  std::ranges::sort(fighters, std::greater(), [](const CaptainModel* c) { return c->Experience().Value(); });
  std::ranges::sort(traders, std::greater(), [](const CaptainModel* c) { return c->AbilityValue().Value(); });

  const auto& data = _world.Get<ShipsData>();
  std::vector<const ShipModel*> ships;
  for (const auto& ship : _world.Get<ShipModelPool>().ShipModels())
    if (ship->Location().Value() != ShipLocation::Inventory) ships.push_back(ship.get());
  std::map<std::int32_t, std::string> wanted;
  // Pairs the best captain with the best ship by the given worth, the second with the second, and
  // so on, then removes those ships from the list. The order of the calls therefore matters:
  // fighters choose first, traders get what remains.
  const auto board = [&](const std::vector<const CaptainModel*>& captains, std::size_t most, auto worth) {
    std::ranges::sort(ships, std::greater(), [&worth](const ShipModel* ship) {
      return worth(ship->ShipType(), ship->Level.Level().Value());
    });
    most = std::min({most, captains.size(), ships.size()});
    for (std::size_t i = 0; i < most; ++i) wanted.emplace(captains[i]->Id(), ships[i]->Id());
    ships.erase(ships.begin(), ships.begin() + static_cast<std::ptrdiff_t>(most));
  };
  constexpr std::size_t kInBattle = 5;
  board(fighters, kInBattle,
        [&data](std::int32_t type, std::int32_t level) { return data.GetBattlePower(type, level); });
  // Ranked by load per sailing time: a capacity of 600 in 120 beats 900 in 300, 5 against 3.
  board(traders, traders.size(), [&data](std::int32_t type, std::int32_t level) {
    return data.GetCapacity(type, level) / data.GetSailTimeDuration(type, level);
  });

  auto& assignments = _world.Get<CaptainAssignmentsPersistence>();
  const std::map<std::int32_t, std::string> current = assignments.CaptainAssignments().Entries();
  if (wanted == current) return;
  // All old assignments go before new ones are added, so two captains who swap ships never share
  // one in between. The loop runs over a copy, because removing changes the stored entries.
  for (const auto& [captain, ship] : current) assignments.RemoveAssignment(captain);
  for (const auto& [captain, ship] : wanted) assignments.AddAssignment(captain, ship);
}

}  // namespace varnholt::pace::sketches
