#include "game/battle/battlegrounds/AdventureCollectiblesOverviewController.h"

#include "engine/render/ISprites.h"

namespace varnholt {

AdventureCollectiblesOverviewController::AdventureCollectiblesOverviewController(
    AdventureCollectiblesOverviewView& view, IDisposer& life, const Surroundings& around)
    : _life(life), _view(view), _around(around) {
  view.HideDescription();
  const auto& collectibles = around.Collectibles.Collectibles();
  for (const AdventureCollectibleSavegame& collectible : collectibles) AddCollectible(collectible);
  collectibles.ObserveAdd().Subscribe(life, [this](const auto& added) { AddCollectible(added.item); });
  around.Dispatcher.EveryUpdate().Subscribe(life, [this] {
    const std::size_t fingers = _around.Events.Now().touches.size();
    if (fingers == 1 && !_wasTouched) _view.HideDescription();
    _wasTouched = fingers > 0;
  });
}

void AdventureCollectiblesOverviewController::AddCollectible(
    const AdventureCollectibleSavegame& collectible) {
  if (HiddenInOverview(collectible.CollectibleType)) return;
  AdventureCollectiblesOverviewItemView& item = _around.Items.Spawn(_life);
  item.Root().MoveTo(_view.Content());
  item.Collectible.Show(collectible.CollectibleType, collectible.Grade, _around.Loader.Tools().sprites);
  item.Collectible.Button().OnClickAsObservable().Subscribe(_life, [this, collectible] {
    constexpr std::int64_t kHide = 5'000;  // milliseconds
    _view.ShowDescription(_around.CollectibleTexts.GetOverviewLoca(
        collectible.CollectibleType, collectible.Grade, _around.Collectibles.Modifier(collectible)));
    _hiding.Set(_around.Time.After(_life, kHide, [this] { _view.HideDescription(); }));
  });
}

}  // namespace varnholt
