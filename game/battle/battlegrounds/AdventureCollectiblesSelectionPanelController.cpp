#include "game/battle/battlegrounds/AdventureCollectiblesSelectionPanelController.h"

#include <algorithm>

#include "engine/render/ISprites.h"

namespace varnholt {

void AdventureCollectiblesSelectionPanelController::Initialize() {
  _around.FindChoice.OpenTrigger().Subscribe(_life, [this](const Callback& onComplete) {
    constexpr std::int64_t kLastShip = 1'500;  // milliseconds: the player should see her sink
    _onComplete = onComplete;
    _around.Time.After(_life, InBattle() ? kLastShip : 0, [this] { Open(); });
  });
  // At midnight there is nothing left to choose for.
  _around.AdventureDays.OnReset().Subscribe(_life, [this] {
    _choice.Reset();
    Close();
  });
}

void AdventureCollectiblesSelectionPanelController::Show(IDisposer& open) {
  KeepWith(open, _around.MakeCollectibles(View().Collectibles));
  auto& items = View().CollectiblesItemView;
  const auto choices = _around.Choices.GenerateChoices(_around.Adventure.LevelOfFinds(),
                                                       static_cast<std::int32_t>(items.size()));
  _choice.Reset();
  for (std::size_t i = 0; i < items.size(); ++i) {
    const CollectibleDto& choice = choices[i];
    items[i].Show(choice.CollectibleType, choice.Grade, _around.Loader.Tools().sprites);
    View().Describe(items[i], choice.Grade,
                    _around.CollectibleTexts.GetSelectionLoca(choice.CollectibleType, choice.Grade));
    items[i].Button().OnClickAsObservable().Subscribe(_choice,
                                                      [this, choice] { OnCollectibleSelected(choice); });
  }
}

void AdventureCollectiblesSelectionPanelController::OnCollectibleSelected(const CollectibleDto& chosen) {
  constexpr std::int64_t kMending = 2'000;    // milliseconds
  const CollectibleDto collectible = chosen;  // a copy: `chosen` belongs to the tap, which ends here
  _choice.Reset();                            // only one can be chosen, however fast the player taps
  _around.Collectibles.SelectCollectible(collectible);
  _around.Finds.ApplyAfterBattleEffects();
  _around.Saving.SaveAll();
  Close();
  const bool mends =
      InBattle() && (collectible.CollectibleType == AdventureCollectibleType::HealInstant ||
                     std::ranges::any_of(_around.Collectibles.Collectibles(), [](const auto& found) {
                       return found.CollectibleType == AdventureCollectibleType::HealAfterBattle;
                     }));
  if (mends)
    for (const auto& ship : _battle->PlayerShips())
      if (ship->Visible() && !ship->HasSunk()) ship->Mend();
  _around.Time.After(_life, mends ? kMending : 0, [this] { std::exchange(_onComplete, {})(); });
}

}  // namespace varnholt
