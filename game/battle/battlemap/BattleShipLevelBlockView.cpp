#include "game/battle/battlemap/BattleShipLevelBlockView.h"

namespace varnholt {

void BattleShipLevelBlockView::SetViewState(bool isNextLevel, bool isComplete) {
  Part("NextLevel").SetVisible(isNextLevel);
  Part("CompletedLevel").SetVisible(isComplete && !isNextLevel);
  Part("AvailableLevel").SetVisible(!isNextLevel && !isComplete);
  // The next one has the largest medal, and its plate has room for a word.
  Part("Plate").SetPosition({0, isNextLevel ? -100.f : -70.f});
  Part("Plate").SetSize({isNextLevel ? 260.f : 120.f, isNextLevel ? 92.f : 84.f});
  Root().Get<ReactiveButton>()->SetInteractable(isNextLevel || isComplete);
}

void BattleShipLevelBlockView::SetBoss(bool isBoss) {
  for (const char* state : {"NextLevel", "CompletedLevel", "AvailableLevel"}) {
    Part(state).Find("Medal")->SetVisible(!isBoss);
    Part(state).Find("BossMedal")->SetVisible(isBoss);
  }
  Part("Lock").SetVisible(!isBoss);
  for (const char* part : {"Skull", "Crown"}) Part(part).SetVisible(isBoss);
}

}  // namespace varnholt
