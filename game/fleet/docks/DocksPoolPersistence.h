#pragma once
#include <memory>
#include <string_view>

#include "base/reactive/ReactiveCollection.h"
#include "game/fleet/docks/DockPersistence.h"
#include "game/fleet/docks/DocksData.h"
#include "game/fleet/docks/DocksPoolSavegame.h"
#include "game/reports/analytics/IAnalyticsLogger.h"

namespace varnholt {

// The player's docks, in the order in which they were bought. None is ever given back.
class DocksPoolPersistence {
 public:
  using Dock = std::shared_ptr<DockPersistence>;
  DocksPoolPersistence(IDisposer& life, DocksPoolSavegame& savegame, const DocksData& dockTable,
                       IAnalyticsLogger& diary);

  const ReactiveCollection<Dock>& DocksPool() const { return _docks; }
  const IReadOnlyReactiveProperty<std::int32_t>& DocksCount() const { return _count; }
  // These throw when there is none.
  DockPersistence& GetDockPersistence(std::int32_t index) const;
  DockPersistence& GetFirstAvailableDockFor(SizeType shipSize) const;
  std::int32_t GetDockIndex(std::string_view shipId) const;

  DockPersistence& AddDock();

 private:
  IDisposer& _life;
  DocksPoolSavegame& _savegame;
  const DocksData& _dockTable;
  IAnalyticsLogger& _diary;
  ReactiveCollection<Dock> _docks;
  IReadOnlyReactiveProperty<std::int32_t> _count;
};

}  // namespace varnholt
