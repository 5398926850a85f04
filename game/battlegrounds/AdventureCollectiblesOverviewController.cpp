#include "game/battlegrounds/AdventureCollectiblesOverviewController.h"

#include "engine/text/Letters.h"

namespace varnholt {

void AdventureCollectiblesOverviewController::Initialize() {
  _view.ShowDescription({});
  if (_around.Mode.SelectedBattleMode().Value() == BattleMode::Saga) return;
  const auto& collectibles = _around.Collectibles.Collectibles();
  for (const AdventureCollectibleSavegame& collectible : collectibles) AddCollectible(collectible);
  collectibles.ObserveAdd().Subscribe(_life, [this](const auto& added) { AddCollectible(added.item); });
}

void AdventureCollectiblesOverviewController::AddCollectible(
    const AdventureCollectibleSavegame& collectible) {
  if (HiddenInOverview(collectible.CollectibleType)) return;
  AdventureCollectiblesOverviewItemView& item = _around.Items.Spawn(_life);
  item.Root().MoveTo(_view.CollectiblesOverview());
  item.Collectible.Show(collectible.CollectibleType, collectible.Grade,
                        _around.Views.Tools().letters.sprites);
  item.Collectible.Button().OnClickAsObservable().Subscribe(_life, [this, collectible] {
    constexpr std::int64_t kHide = 5'000;  // milliseconds
    _view.ShowDescription(_around.Texts.GetOverviewLoca(collectible.CollectibleType, collectible.Grade,
                                                        _around.Collectibles.Modifier(collectible)));
    _hiding.Set(_around.Time.After(_life, kHide, [this] { _view.ShowDescription({}); }));
  });
}

}  // namespace varnholt
