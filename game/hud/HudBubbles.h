#pragma once
#include <list>

#include "base/container/Serves.h"
#include "engine/tween/Tweens.h"
#include "game/hud/HudBubbleView.h"
#include "game/hud/HudBubblesView.h"
#include "game/videos/ads/IAdService.h"

namespace varnholt {

// Hangs up what the features have to show.
class HudBubbles final : public IHudBubbles {
 public:
  using Interfaces = Serves<IHudBubbles>;
  HudBubbles(const HudBubblesView& island, const AdBubblesView& videos, const IAdService& ads,
             const ViewLoader& loader, Tweens& tweens)
      : _island(island), _videos(videos), _ads(ads), _loader(loader), _tweens(tweens) {}
  void Add(IDisposer& life, const HudBubble& bubble) override;

 private:
  struct Hung {
    Hung(const ViewLoader& loader, Node& place) : view(loader, place) {}
    HudBubbleView view;
    bool isWanted = false;
  };
  void Arrange(const Node& place);

  const HudBubblesView& _island;
  const AdBubblesView& _videos;
  const IAdService& _ads;
  const ViewLoader& _loader;
  Tweens& _tweens;
  std::list<Hung> _hung;
};

}  // namespace varnholt
