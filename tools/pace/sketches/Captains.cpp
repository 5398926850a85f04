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
  static const double price = tables.GetEntity<CaptainGatchaIdentifierEntity>().Params.front().Cost;
  static const auto chances = tables.GetEntity<CaptainGatchaChancesEntity>().Params;
  auto& coins = _world.Get<CaptainCashPersistence>();
  if (!coins.CanBuy(price)) return 0;
  coins.Deduct(price);
  _diary.New(Diary::Feature, "captains");
  RandomGenerator<std::int32_t> draw(_world.Get<IRandomRangeProvider>());
  for (const auto& chance : chances) {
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
  std::vector<const CaptainModel*> captains;
  for (const CaptainModel* captain : _world.Get<CaptainsPool>().HiredCaptainModels().Items())
    if (captain->CaptainAbilityType() <= CaptainAbilityType::MapAbilitySpeedIncrease)
      captains.push_back(captain);
  std::ranges::sort(captains, std::greater(),
                    [](const CaptainModel* c) { return c->AbilityValue().Value(); });

  const auto& data = _world.Get<ShipsData>();
  std::vector<const ShipModel*> ships;
  for (const auto& ship : _world.Get<ShipModelPool>().ShipModels())
    if (ship->Location().Value() != ShipLocation::Inventory) ships.push_back(ship.get());
  std::ranges::sort(ships, std::greater(), [&data](const ShipModel* ship) {
    const std::int32_t type = ship->ShipType(), level = ship->Level.Level().Value();
    return data.GetCapacity(type, level) / data.GetSailTimeDuration(type, level);
  });

  std::map<std::int32_t, std::string> wanted;
  for (std::size_t i = 0; i < std::min(captains.size(), ships.size()); ++i)
    wanted.emplace(captains[i]->Id(), ships[i]->Id());
  auto& assignments = _world.Get<CaptainAssignmentsPersistence>();
  const std::map<std::int32_t, std::string> current = assignments.CaptainAssignments().Entries();
  if (wanted == current) return;
  for (const auto& [captain, ship] : current) assignments.RemoveAssignment(captain);
  for (const auto& [captain, ship] : wanted) assignments.AddAssignment(captain, ship);
}

}  // namespace varnholt::pace::sketches
