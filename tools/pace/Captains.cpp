#include "tools/pace/Captains.h"

#include <algorithm>
#include <fmt/format.h>

#include "game/battle/saga/FreeCaptainModel.h"
#include "game/fleet/ShipModelPool.h"
#include "game/fleet/captains/CaptainsGatchaModel.h"

namespace varnholt::pace {

Captains::Captains(World& world, Diary& diary) : _world(world), _diary(diary) {
  for (const auto& [id, captain] : world.Get<CaptainsPool>().CaptainModels())
    captain->Stars().Skip(1).Subscribe(
        world.Life(), [this, name = world.Get<CaptainsData>().GetCaptainName(id)](std::int32_t stars) {
          _diary.New(Diary::Captain, fmt::format("{} {}*", name, stars));
          Assign();
        });
}

double Captains::Draw() {
  _world.Get<FreeCaptainModel>().Hire();
  auto& draw = _world.Get<CaptainsGatchaModel>();
  if (!draw.CanBuy().Value()) return 0;
  draw.Buy();
  return 4;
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
  board(traders, traders.size(), [&data](std::int32_t type, std::int32_t level) {
    return data.GetCapacity(type, level) / data.GetSailTimeDuration(type, level);
  });

  auto& assignments = _world.Get<CaptainAssignmentsPersistence>();
  const std::map<std::int32_t, std::string> current = assignments.CaptainAssignments().Entries();
  if (wanted == current) return;
  for (const auto& [captain, ship] : current) assignments.RemoveAssignment(captain);
  for (const auto& [captain, ship] : wanted) assignments.AddAssignment(captain, ship);
}

}  // namespace varnholt::pace
