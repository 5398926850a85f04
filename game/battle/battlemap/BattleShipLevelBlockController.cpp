#include "game/battle/battlemap/BattleShipLevelBlockController.h"

#include "base/reactive/CombineLatest.h"

namespace varnholt {

BattleShipLevelBlockController::BattleShipLevelBlockController(PreBattleContentView& map, std::int32_t index,
                                                               std::int32_t level, IDisposer& life,
                                                               const Surroundings& around)
    : _around(around), _model(around.MakeModel(level)) {
  BattleShipLevelBlockView& view = map.Level(index);
  view.SetBoss(_model->HasBoss());
  CombineLatest(
      _model->IsNextLevel(), _model->IsLevelComplete(), around.Texts.Language(),
      [](bool isNext, bool isComplete, const std::string&) { return std::pair(isNext, isComplete); })
      .Subscribe(life, [this, &view](const std::pair<bool, bool>& state) {
        const std::int32_t number = _model->Level();
        view.SetViewState(state.first, state.second);
        view.SetLevel(state.first ? _around.Texts.Level(number) : std::to_string(number));
      });
  _model->HasSchematicReward().Subscribe(life, [&view](bool has) { view.DisplayBlueprint(has); });
  view.OpenButton().OnClickAsObservable().Subscribe(life, [this] { ShowNextBattle(); });
  view.OpenButton().OnClickNonInteractableAsObservable().Subscribe(
      life, [this] { _around.Banners.ShowBanner(_around.Texts.WinLevelFirst(_model->Level() - 1)); });
  _model->IsNextLevel().IfTrue().Subscribe(life, [this, &map, index] { ShowFleet(map, index); });
  if (level == BattleTutorialModel::TutorialLevelArrow)
    around.Arrows(view.TutorialArrowPosition(), around.BattleGuide.FirstLevelArrow(), life);
}

// The adventure's levels can't be fought again.
void BattleShipLevelBlockController::ShowNextBattle() {
  if (_around.Mode.SelectedBattleMode().Value() == BattleMode::Adventure &&
      _model->Level() != _around.Level.SelectedLevel().Value())
    return;
  _around.Level.SelectLevel(_model->Level());
  _around.LevelDetails.SetPreBattlePanelVisible().OnNext(true);
}

void BattleShipLevelBlockController::ShowFleet(PreBattleContentView& map, std::int32_t index) {
  std::vector<const Sprite*> raiders;
  for (const EnemyShip& ship : _model->Enemies())
    raiders.push_back(_around.ShipSprites.GetShipVisual(ship.shipType).Raider);
  map.ShowFleet(index, raiders);
}

}  // namespace varnholt
