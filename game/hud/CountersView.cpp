#include "game/hud/CountersView.h"

#include "engine/render/ISprites.h"
#include "engine/scene/Picture.h"

namespace varnholt {

CountersView::CountersView(IDisposer& life, Stage& stage, const ViewLoader& loader)
    : View(loader, "CountersView", stage.AddCanvas(life, "Counters", SortingLayer::HudOverlay, 1).Root()),
      Cash(Part("Cash")),
      IdleCash(Part("IdleCash")),
      SmallCash(Part("SmallCash")),
      SuperCash(Part("SuperCash")),
      Energy(Part("Energy")),
      CaptainCash(Part("CaptainCash")),
      AdventureEvolution(Part("AdventureEvolution")),
      Boost(Part("Boost")),
      _stage(stage),
      _sprites(loader.Tools().sprites),
      _wallet(Part("Wallet")),
      _secondRow(_wallet.Position()) {}

void CountersView::SetState(const HudState& state) {
  _state = state;
  Arrange();
}
void CountersView::SetEarnsAway(bool earns) {
  _earnsAway = earns;
  Arrange();
}
void CountersView::SetIncomeIcon(const std::string& sprite) {
  Part<Picture>("IdleCash/Icon").Show(_sprites.Find(sprite));
}
void CountersView::SetBoostsBubbleVisible(bool visible) {
  _showsBoosts = visible;
  Arrange();
}

void CountersView::SetNextEnergy(const std::string& text) {
  Part("Energy/Countdown").SetVisible(!text.empty());
  Part<Text>("Energy/Countdown/Text").SetText(text);
}

void CountersView::Arrange() {
  const auto isShown = [](HudStateItem item) { return item != HudStateItem::Hidden; };
  const bool oneRow = !isShown(_state.IdleCash);
  Cash.SetVisible(!oneRow && isShown(_state.Cash));
  SmallCash.SetVisible(oneRow && isShown(_state.Cash));
  IdleCash.SetVisible(!oneRow && _earnsAway);
  SuperCash.SetVisible(isShown(_state.SuperCash));
  Energy.SetVisible(isShown(_state.Energy));
  CaptainCash.SetVisible(isShown(_state.CaptainCash));
  AdventureEvolution.SetVisible(isShown(_state.AdventureEvolution));
  Boost.SetVisible(!oneRow && _showsBoosts);
  constexpr float kFirstRow = -22;
  _wallet.SetPosition({_secondRow.x, oneRow ? kFirstRow : _secondRow.y});
  ShowOnLayer(_stage, *this,
              {_state.IdleCash, _state.Cash, _state.SuperCash, _state.Energy, _state.CaptainCash,
               _state.AdventureEvolution});
}

}  // namespace varnholt
