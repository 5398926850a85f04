#pragma once
#include "base/container/IInitializable.h"
#include "game/harbour/DockController.h"
#include "game/harbour/DockPool.h"
#include "game/island/IslandView.h"

namespace varnholt {

// Brings each place for a dock together with what the island shows of it.
class DocksInitializer final : public IInitializable {
 public:
  DocksInitializer(IslandView& island, const DockPool& dockPlaces, const DockController::Factory& makeDock)
      : _island(island), _dockPlaces(dockPlaces), _makeDock(makeDock) {}
  void Initialize() override {
    for (std::int32_t index = 0; index < _dockPlaces.Count(); ++index)
      _controllers.push_back(_makeDock(_island.Dock(index), _dockPlaces[index]));
  }

 private:
  IslandView& _island;
  const DockPool& _dockPlaces;
  const DockController::Factory& _makeDock;
  std::vector<std::shared_ptr<DockController>> _controllers;
};

}  // namespace varnholt
