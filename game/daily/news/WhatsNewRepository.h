#pragma once
#include "game/daily/news/WhatsNewConfig.h"
#include "game/daily/news/WhatsNewSavegame.h"

namespace varnholt {

// What the player has not been told yet, the newest first. To new players nothing is news.
class WhatsNewRepository {
 public:
  WhatsNewRepository(const WhatsNewConfig& config, WhatsNewSavegame& savegame)
      : _config(config), _savegame(savegame) {
    if (savegame.IsAppFreshInstalled) MarkAllUpdatesAsSeen();
    savegame.IsAppFreshInstalled = false;
    for (const WhatsNewUpdateEntity& update : config.WhatsNewUpdates)
      if (!savegame.SeenUpdates[update.Id]) _newUpdates.insert(_newUpdates.begin(), update);
  }

  const std::vector<WhatsNewUpdateEntity>& NewUpdates() const { return _newUpdates; }
  void MarkAllUpdatesAsSeen() {
    for (const WhatsNewUpdateEntity& update : _config.WhatsNewUpdates)
      _savegame.SeenUpdates[update.Id] = true;
  }

 private:
  const WhatsNewConfig& _config;
  WhatsNewSavegame& _savegame;
  std::vector<WhatsNewUpdateEntity> _newUpdates;
};

}  // namespace varnholt
