#include "game/battle/battlemap/PreBattlePanelView.h"

namespace varnholt {

PreBattlePanelView::PreBattlePanelView(IDisposer& life, Stage& stage, const ViewLoader& loader,
                                       IRandomRangeProvider& luck)
    : PanelView(life, stage, loader, "PreBattlePanelView"),
      Content(Part("Content")),
      NextBattle(Root(), loader.Tools().tweening),
      Clouds(Part("Clouds"), loader.Tools().tweening, luck),
      _tweening(loader.Tools().tweening),
      _map(Part<ScrollView>("Map")) {}

AroundPanel PreBattlePanelView::Around() const {
  HudState hud = kNoHud;
  hud.Energy = HudStateItem::HudOverlay;
  hud.CaptainCash = hud.AdventureEvolution = HudStateItem::HudOverlay;    // on an adventure
  if (!NextBattle.CoversMap()) hud.AdBubbles = HudStateItem::HudOverlay;  // energy for the next battle
  return {hud, kNoBottomHud};
}

void PreBattlePanelView::ScrollTo(std::int32_t index) {
  constexpr float kSeconds = 0.5f;
  const Node& level = Content.Level(index).Root();
  const float toMiddle = (level.Size().y - _map.Owner().Area().size.y) / 2;
  _map.Stop();
  _scrolling.Set(_tweening.Play(Root().Life()))
      ->Append(kSeconds, MoveTo(_map.Content(), _map.PlaceFor(level, toMiddle)));
}

}  // namespace varnholt
