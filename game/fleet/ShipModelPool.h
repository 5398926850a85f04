#pragma once
#include <memory>
#include <string_view>

#include "base/app/ISubContextFactory.h"
#include "base/container/IInitializable.h"
#include "game/fleet/ShipModel.h"

namespace varnholt {

// All ships of the player's, sailing or not. What shows a ship lives in a small context that ends when the
// ship leaves the fleet.
class ShipModelPool final : public IInitializable {
 public:
  using Ship = std::shared_ptr<ShipModel>;
  ShipModelPool(IDisposer& life, const ShipsPoolPersistence& ships, const ShipModel::Factory& make,
                ISubContextFactory& contexts);
  void Initialize() override;

  ShipModel* GetShipModel(std::string_view id) const;  // null when there is none
  const ReactiveCollection<Ship>& ShipModels() const { return _ships; }

 private:
  void Show(const Ship& ship);
  void Drop(const ShipPersistence& record);

  IDisposer& _life;
  const ShipsPoolPersistence& _records;
  const ShipModel::Factory& _make;
  ISubContextFactory& _contexts;
  ReactiveCollection<Ship> _ships;
  std::map<const ShipModel*, Ref<ISubContext>> _shown;
};

}  // namespace varnholt
