#pragma once
#include <map>

#include "base/app/ISubContextFactory.h"
#include "base/container/IInitializable.h"
#include "game/fleet/ShipModelPool.h"

namespace varnholt {

// Brings each ship of the fleet together with what shows her. That lives in a small context of her own, which
// ends when she leaves the fleet.
class ShipsInitializer final : public IInitializable {
 public:
  ShipsInitializer(IDisposer& life, const ShipModelPool& ships, ISubContextFactory& contexts)
      : _life(life), _ships(ships), _contexts(contexts) {}
  void Initialize() override;

 private:
  void Show(const ShipModelPool::Ship& ship);

  IDisposer& _life;
  const ShipModelPool& _ships;
  ISubContextFactory& _contexts;
  std::map<const ShipModel*, Ref<ISubContext>> _shown;
};

}  // namespace varnholt
