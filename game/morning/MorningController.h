#pragma once
#include "base/container/Context.h"
#include "base/reactive/ReactiveProperty.h"
#include "game/economy/CashSavegame.h"
#include "game/morning/HudView.h"
#include "game/morning/IslandView.h"
#include "game/morning/LogbookPanelView.h"

namespace varnholt {

class Stage;
class Tweens;

// The island's first morning: the skiff rocks at its pier, each tap on it finds a coin in its nets, and the
// logbook tells where the player is.
class MorningController final : public IInitializable {
 public:
  MorningController(IDisposer& life, Stage& stage, Tweens& tweens, ViewLoader& loader, CashSavegame& cash);
  void Initialize() override;

 private:
  void ShowLogbook(bool show);

  IDisposer& _life;
  Tweens& _tweens;
  IslandView _island;
  HudView _hud;
  LogbookPanelView _logbook;
  CashSavegame& _cash;
  ReactiveProperty<double> _coins;
};

}  // namespace varnholt
