/*
 * Keeps the shipyard's derived state up to date and answers which size the panel should open in.
 * The constructor sets up subscriptions that turn new blueprints, filter changes and dock or ship
 * counts into the unseen types and the best ship. MostNeededSize is worked out anew on each call
 * instead.
 */
#include "game/fleet/shipyard/ShipyardModel.h"

#include <algorithm>

#include "base/reactive/Merge.h"

namespace varnholt {

ShipyardModel::ShipyardModel(IDisposer& life, const ShipBlueprintPersistence& blueprints,
                             const AvailableShipsModel& available, const ShipsData& shipTable,
                             const SagaBattlesData& sagaTable, const DocksPoolPersistence& ownDocks,
                             const TutorialPersistence& tutorial)
    : _available(available),
      _shipTable(shipTable),
      _sagaTable(sagaTable),
      _ownDocks(ownDocks),
      _isUnlocked(ToProperty(
          ownDocks.DocksCount().Select([](std::int32_t count) { return count >= UnlockDockCount; }), life)),
      _isBuilt(tutorial.ShipyardBuilt()) {
  blueprints.UnlockedBlueprints().ObserveAdd().Subscribe(
      life, [this](const auto& added) { _unseen.Add(added.item); });
  // A plan that arrives for the size already on show stays unseen until the filter is set again.
  _activeFilter.Subscribe(life, [this](SizeType size) { MarkSeen(size); });
  // The true makes the first stream report its count straight away, which fills _best at the
  // start.
  Merge(available.DocksWithAvailableShipsToBuy().ObserveCountChanged(true),
        available.AvailableShipsToBuild().ObserveCountChanged())
      .Subscribe(life, [this] { _best.Set(BestShip()); });
}

void ShipyardModel::MarkSeen(SizeType size) {
  // Loops over a copy, since Remove changes the collection.
  for (const std::int32_t type : std::vector(_unseen.Items()))
    if (_shipTable.GetShipSizeType(type) == size) _unseen.Remove(type);
}

SizeType ShipyardModel::MostNeededSize() const {
  std::vector<std::pair<SizeType, std::int32_t>> free;  // how many of each, by its first dock
  for (const auto& dock : _ownDocks.DocksPool()) {
    if (!dock->IsFree()) continue;
    const auto known = std::ranges::find(free, dock->DockSize(), &std::pair<SizeType, std::int32_t>::first);
    if (known == free.end())
      free.emplace_back(dock->DockSize(), 1);
    else
      ++known->second;
  }
  // Starts from the active size with a count of 0, so that it is returned when no dock is free.
  // With M active and docks S, S, M free, S wins by 2 to 1; with S and M free, S leads first and M
  // then takes the tie; with S and L free, S stays, as its dock comes first.
  std::pair<SizeType, std::int32_t> best{_activeFilter.Value(), 0};
  for (const auto& size : free)
    if (size.second > best.second || (size.second == best.second && size.first == _activeFilter.Value()))
      best = size;
  return best.first;
}

// For the last of the empty docks that a ship is ready for: the one whose plans come latest.
std::optional<std::int32_t> ShipyardModel::BestShip() const {
  const auto& docks = _available.DocksWithAvailableShipsToBuy();
  if (docks.Count() == 0) return {};
  const SizeType size = _ownDocks.GetDockPersistence(*std::ranges::max_element(docks)).DockSize();
  std::optional<std::int32_t> best;
  // The <= lets a later type win a tie: unlock points 3, 7, 7 give the third.
  for (const std::int32_t type : _available.AvailableShipsToBuild())
    if (_shipTable.GetShipSizeType(type) == size &&
        (!best || _sagaTable.GetBlueprintUnlockPoint(*best) <= _sagaTable.GetBlueprintUnlockPoint(type)))
      best = type;
  return best;
}

}  // namespace varnholt
