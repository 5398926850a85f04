#pragma once
#include "base/container/IInitializable.h"
#include "game/harbour/DockController.h"
#include "game/harbour/DockPool.h"
#include "game/island/IslandView.h"

namespace varnholt {

// Brings each place for a dock together with what the island shows of it.
class DocksInitializer final : public IInitializable {
 public:
  DocksInitializer(IslandView& island, const DockPool& docks, const DockController::Factory& make)
      : _island(island), _docks(docks), _make(make) {}
  void Initialize() override {
    for (std::int32_t index = 0; index < _docks.Count(); ++index)
      _controllers.push_back(_make(_island.Dock(index), _docks[index]));
  }

 private:
  IslandView& _island;
  const DockPool& _docks;
  const DockController::Factory& _make;
  std::vector<std::shared_ptr<DockController>> _controllers;
};

}  // namespace varnholt
