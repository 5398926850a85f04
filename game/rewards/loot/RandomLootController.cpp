#include "game/rewards/loot/RandomLootController.h"

namespace varnholt {

void RandomLootController::Initialize() {
  _around.Loot.AddLoot().Subscribe(_life, [this](const RandomLoot& loot) { Place(loot); });
}

void RandomLootController::Place(const RandomLoot& loot) {
  if (_free.empty()) return;  // the player has to pick some up first
  const auto chosen = _free.begin() + _around.Luck.Range(0, static_cast<std::int32_t>(_free.size()));
  Node& place = **chosen;
  _free.erase(chosen);

  RandomLootView& pile = _around.Piles.Spawn(_life);
  pile.Root().MoveTo(place);
  pile.Root().SetPosition({});
  pile.SetSprite(loot.LootSprite);
  pile.RandomLootButton().OnClickAsObservable().First().Subscribe(_life, [this, loot, &place, &pile] {
    _around.Piles.DespawnIfSpawned(pile);
    Collect(loot, place);
  });
}

void RandomLootController::Collect(const RandomLoot& loot, Node& place) {
  CashGainView& gain = _around.Gains.Spawn(_life);
  gain.Root().MoveTo(place);
  gain.SetPosition({});
  gain.SetCash(_around.Loot.Collect(loot), 1);
  gain.CreateCashPopUpAnimation(_life, _around.Tweening, [this, &gain, &place] {
    _around.Gains.DespawnIfSpawned(gain);
    _free.push_back(&place);
  });
}

}  // namespace varnholt
