#pragma once
#include "base/container/IInitializable.h"
#include "game/hud/HudView.h"
#include "game/logbook/LogbookPanelView.h"

namespace varnholt {

// The logbook tells where the player is and what to do next.
class LogbookController final : public IInitializable {
 public:
  LogbookController(IDisposer& life, const HudView& hud, LogbookPanelView& logbook)
      : _life(life), _hud(hud), _logbook(logbook) {}
  void Initialize() override {
    _hud.Logbook().OnClickAsObservable().Subscribe(_life, [this] { _logbook.Open(); });
    _logbook.Done().OnClickAsObservable().Subscribe(_life, [this] { _logbook.Close(); });
  }

 private:
  IDisposer& _life;
  const HudView& _hud;
  LogbookPanelView& _logbook;
};

}  // namespace varnholt
