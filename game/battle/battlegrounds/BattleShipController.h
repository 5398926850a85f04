#pragma once
#include "base/container/Factory.h"
#include "engine/audio/AudioPlayer.h"
#include "game/battle/battlegrounds/BattleView.h"
#include "game/battle/combat/Fight.h"
#include "game/fleet/ships/ShipSpritesConfig.h"
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// The rules count a shot at once; the player sees what it did when the ball arrives. From here the target
// learns, as soon as her health changes, after how many milliseconds to show it.
class ShotOnItsWay {
 public:
  void Begin(std::int64_t milliseconds) { _milliseconds = milliseconds; }
  std::int64_t End() { return std::exchange(_milliseconds, 0); }

 private:
  std::int64_t _milliseconds = 0;
};

// Cannons have three voices; none speaks twice in a row.
class CannonVoices {
 public:
  const char* Next() {
    constexpr const char* kVoices[]{"cannon1", "cannon2", "cannon3"};
    _latest = (_latest + 1) % std::size(kVoices);
    return kVoices[_latest];
  }

 private:
  std::size_t _latest = 0;
};

// Shows what a ship does and suffers in a fight.
class BattleShipController {
 public:
  using Factory = varnholt::Factory<BattleShipController(BattleShipView& view, CombatantModel& ship)>;
  struct Surroundings {
    varnholt::Fight& Fight;
    BattleView& Battle;
    ShotOnItsWay& Shot;
    CannonVoices& Voices;
    const ShipSpritesConfig& ShipSprites;
    const ViewLoader& Loader;
    const LocalizationKeys& Terms;
    AudioPlayer& Audio;
  };
  BattleShipController(BattleShipView& view, CombatantModel& ship, IDisposer& life,
                       const Surroundings& around);

 private:
  void Follow();
  void ShowLife();
  void Shoot();
  void PlayCasterAbilityEffect(CaptainAbilityType ability);
  void PlayReceivingAbilityEffect(CaptainAbilityType ability);
  void After(std::int64_t milliseconds, Fn<void()> show);
  void EachSecond(float seconds, void (BattleShipController::*show)());  // while she is afloat
  void Mend() { _view.Mend(); }
  void Crackle() { _around.Audio.PlaySfx("fire"); }

  BattleShipView& _view;
  CombatantModel& _ship;
  IDisposer& _life;
  const Surroundings& _around;
};

}  // namespace varnholt
