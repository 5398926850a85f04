/*
 * Turns the number of docks and the number of ships into two live yes-or-no properties, each
 * following its own count.
 */
#pragma once
#include "game/fleet/ShipsPoolPersistence.h"

namespace varnholt {

// Parts are exchanged by those who have a fleet.
class ShipPartExchangeUnlockModel {
 public:
  // The limits don't depend on each other: with 6 docks and 4 ships IsUnlocked is true, and so is
  // IsLockedByNotEnoughShips until the fifth ship comes.
  static constexpr std::int32_t UnlockDock = 6, EnoughShips = 5;
  ShipPartExchangeUnlockModel(IDisposer& life, const DocksPoolPersistence& ownDocks,
                              const ShipsPoolPersistence& fleet)
      : _isUnlocked(ToProperty(
            ownDocks.DocksCount().Select([](std::int32_t count) { return count >= UnlockDock; }), life)),
        _notEnoughShips(ToProperty(
            fleet.ShipsCount().Select([](std::int32_t count) { return count < EnoughShips; }), life)) {}

  const IReadOnlyReactiveProperty<bool>& IsUnlocked() const { return _isUnlocked; }
  const IReadOnlyReactiveProperty<bool>& IsLockedByNotEnoughShips() const { return _notEnoughShips; }

 private:
  const IReadOnlyReactiveProperty<bool> _isUnlocked, _notEnoughShips;
};

}  // namespace varnholt
