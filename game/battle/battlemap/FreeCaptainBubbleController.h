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
  FreeCaptainBubbleController(IDisposer& life, IHudBubbles& bubbles, const FreeCaptainModel& captain,
                              const LocalizationKeys& texts)
      : _life(life), _bubbles(bubbles), _captain(captain), _texts(texts) {}

  void Initialize() override {
    _bubbles.Add(_life,
                 {.Place = HudBubblePlace::Offers,
                  .Icon = CaptainPortraits::Small(FreeCaptainModel::K_captainId),
                  .IsVisible = _captain.IsWaiting(),
                  .OnTap = [this] { _captain.Hire(); },
                  .Text = _texts.Language().Select([this](const std::string&) { return _texts.Get("Free"); }),
                  .Shines = true});
  }

 private:
  IDisposer& _life;
  IHudBubbles& _bubbles;
  const FreeCaptainModel& _captain;
  const LocalizationKeys& _texts;
};

}  // namespace varnholt
