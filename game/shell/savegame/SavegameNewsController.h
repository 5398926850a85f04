#pragma once
#include "base/container/IInitializable.h"
#include "base/reactive/Scheduler.h"
#include "game/screen/messages/ConfirmationService.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/panels/PanelQueue.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "game/shell/savegame/SavegameStore.h"

namespace varnholt {

// Tells the player what became of the savegame. A loss is told in a panel that the player has to close.
class SavegameNewsController final : public IInitializable {
 public:
  SavegameNewsController(IDisposer& life, SavegameStore& store, TextBannerService& banners,
                         ConfirmationService& confirmations, PanelQueue& queue, const LocalizationKeys& texts,
                         Scheduler& scheduler)
      : _life(life),
        _store(store),
        _banners(banners),
        _confirmations(confirmations),
        _queue(queue),
        _texts(texts),
        _scheduler(scheduler) {}

  void Initialize() override {
    // At first the loading screen has to disappear; later each banner needs its time.
    _scheduler.Every(_life, 1500, 4000, [this] {
      if (const auto news = _store.TakeNews()) Tell(*news);
    });
  }

 private:
  void Tell(SavegameNews news) {
    switch (news) {
      case SavegameNews::BackupTaken:
        return _banners.ShowBanner(_texts.Get("SavegameBackupTaken"));
      case SavegameNews::NotSaved:
        return _banners.ShowBanner(_texts.Get("SavegameNotSaved"));
      case SavegameNews::PartsLost:
        return Explain(_texts.Get("SavegamePartsLost"));
      case SavegameNews::IslandLost:
        return Explain(_texts.Get("SavegameIslandLost"));
    }
  }
  void Explain(const std::string& text) {
    _queue.Add([this, text] { _confirmations.ShowConfirmationPanel(text, _texts.Get("Ok"), [] {}); });
  }

  IDisposer& _life;
  SavegameStore& _store;
  TextBannerService& _banners;
  ConfirmationService& _confirmations;
  PanelQueue& _queue;
  const LocalizationKeys& _texts;
  Scheduler& _scheduler;
};

}  // namespace varnholt
