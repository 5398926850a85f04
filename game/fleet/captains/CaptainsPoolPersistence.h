#pragma once
#include <algorithm>
#include <memory>

#include "game/fleet/captains/CaptainPersistence.h"
#include "game/fleet/captains/CaptainsPoolSavegame.h"

namespace varnholt {

// All captains, as the savegame knows them. Asking for one without a record makes one.
class CaptainsPoolPersistence {
 public:
  using Captain = std::shared_ptr<CaptainPersistence>;
  CaptainsPoolPersistence(IDisposer& life, CaptainsPoolSavegame& savegame, const CaptainsData& captainTable)
      : _life(life), _savegame(savegame), _captainTable(captainTable) {}

  const ReactiveCollection<Captain>& CaptainPersistences() const { return _captains; }
  CaptainPersistence& GetCaptainPersistence(std::int32_t id) {
    const auto known =
        std::ranges::find_if(_captains, [id](const Captain& captain) { return captain->CaptainId() == id; });
    if (known != _captains.end()) return **known;
    auto& records = _savegame.CaptainSavegames;
    auto record = std::ranges::find(records, id, &CaptainSavegame::Id);
    if (record == records.end()) record = records.insert(record, {.Id = id});
    const auto captain = std::make_shared<CaptainPersistence>(_life, *record, _captainTable);
    _captains.Add(captain);
    return *captain;
  }

 private:
  IDisposer& _life;
  CaptainsPoolSavegame& _savegame;
  const CaptainsData& _captainTable;
  ReactiveCollection<Captain> _captains;
};

}  // namespace varnholt
