#pragma once
#include "base/container/IInitializable.h"
#include "game/battle/saga/FreeCaptainModel.h"
#include "game/fleet/captains/CaptainPortraits.h"
#include "game/hud/IHudBubbles.h"
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// Offers the captain who comes as a gift.
class FreeCaptainBubbleController final : public IInitializable {
 public:
  FreeCaptainBubbleController(IDisposer& life, IHudBubbles& bubbles, const FreeCaptainModel& freeCaptain,
                              const LocalizationKeys& terms)
      : _life(life), _bubbles(bubbles), _freeCaptain(freeCaptain), _terms(terms) {}

  void Initialize() override {
    _bubbles.Add(_life,
                 {.Place = HudBubblePlace::Offers,
                  .Icon = CaptainPortraits::Small(FreeCaptainModel::K_captainId),
                  .IsVisible = _freeCaptain.IsWaiting(),
                  .OnTap = [this] { _freeCaptain.Hire(); },
                  .Text = _terms.Language().Select([this](const std::string&) { return _terms.Get("Free"); }),
                  .Shines = true});
  }

 private:
  IDisposer& _life;
  IHudBubbles& _bubbles;
  const FreeCaptainModel& _freeCaptain;
  const LocalizationKeys& _terms;
};

}  // namespace varnholt
