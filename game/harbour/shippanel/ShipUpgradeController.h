#pragma once
#include "engine/audio/AudioPlayer.h"
#include "game/fleet/ShipModel.h"
#include "game/harbour/shippanel/ShipPanelTexts.h"
#include "game/harbour/shippanel/ShipPanelView.h"
#include "game/screen/messages/TextBannerService.h"

namespace varnholt {

// What a ship can do, what the next level adds, and the button that buys it.
class ShipUpgradeController {
 public:
  ShipUpgradeController(const ShipPanelTexts& texts, TextBannerService& banners, AudioPlayer& audio)
      : _texts(texts), _banners(banners), _audio(audio) {}

  void Show(IDisposer& shown, ShipModel& ship, ShipPanelView& view);
  void ShowLevel(const ShipModel& ship, ShipPanelView& view) const;  // and all that depends on it

 private:
  void ShowCost(const ShipLevelModel& level, ShipPanelView& view) const;

  const ShipPanelTexts& _texts;
  TextBannerService& _banners;
  AudioPlayer& _audio;
};

}  // namespace varnholt
