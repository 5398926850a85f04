/*
 * Turns the state handed in by the controllers into visibility, sizes, pictures and short
 * animations, and leaves decisions about ships to them. Parts are looked up by their paths in the
 * layout, so the strings here have to match it.
 */
#include "game/harbour/shippanel/ShipPanelView.h"

#include "engine/render/ISprites.h"
#include "engine/scene/Particles.h"
#include "engine/ui/SpriteHighlighter.h"

namespace varnholt {

ShipPanelView::ShipPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
    : PanelView(life, stage, loader, "ShipPanelView"),
      Ship(Part("ShipPicture/Ship")),
      Captain(Part("Captain/Card"), loader.Tools()),
      Speed(Part("SpeedStatsView"), loader.Tools().tweening),
      Capacity(Part("CapacityStatsView"), loader.Tools().tweening),
      Production(Part("ProductionStatsView"), loader.Tools().tweening),
      Health(Part("HealthStatsView"), loader.Tools().tweening),
      Reload(Part("ReloadStatsView"), loader.Tools().tweening),
      Attack(Part("AttackStatsView"), loader.Tools().tweening),
      Damage(Part("DamageStatsView"), loader.Tools().tweening),
      _sprites(loader.Tools().sprites),
      _tweening(loader.Tools().tweening) {
  // The way to the next ship moves a little, so that it is found.
  for (const auto& [name, way] : {std::pair{"PreviousButton", 5.f}, {"NextButton", -5.f}}) {
    Node& button = Part(name);
    // The offsets of 5 and -5 make the two buttons move as mirror images. The movement is tied to
    // the view's life, not to a ship.
    _tweening.Play(life)->Append(0.6f, MoveTo(button, button.Position() + Vec2{way, 0})).ThereAndBack();
  }
}

// Three looks come out of two flags. Locked shows the lock and takes no normal click, unlocked but
// off shines with a half-transparent loop, and on shows the loop in full without the shine.
void ShipPanelView::SetRouteAutomationState(bool isOn, bool isUnlocked, const std::string& text) {
  Button("RouteAutomation").SetInteractable(isUnlocked);
  Part<SpriteHighlighter>("RouteAutomation/Ready").TurnShinnyOn(isUnlocked && !isOn);
  Part("RouteAutomation/Lock").SetVisible(!isUnlocked);
  Part("RouteAutomation/Loop").SetVisible(isUnlocked);
  Part("RouteAutomation/Loop").SetAlpha(isOn ? 1 : 0.5f);
  Part<Text>("RouteAutomation/Label").SetText(text);
}

void ShipPanelView::SetMoveToInventoryVisible(bool visible) {
  Part("MoveToInventory").SetVisible(visible);
  Node& automation = Part("RouteAutomation");
  // Size and position belong together. Without the inventory button this one grows by 132 and its
  // y drops by 68, about half of that, so with a centred pivot one edge stays nearly in place.
  automation.SetSize({automation.Size().x, visible ? 146.f : 278.f});
  automation.SetPosition({automation.Position().x, visible ? 242.f : 174.f});
}

void ShipPanelView::SetCaptainVisible(bool visible) {
  // The captain's row accounts for the difference of 168. The width is repeated because SetSize
  // takes both values.
  constexpr float kWidth = 1036, kHigh = 996, kLow = 828;
  Part("Captain").SetVisible(visible);
  Part("PanelRoot").SetSize({kWidth, visible ? kHigh : kLow});
}

void ShipPanelView::SetSailingStatsVisible(bool sailing) {
  Part("SailingStats").SetVisible(sailing);
  Part("BattleStats").SetVisible(!sailing);
  ShowTab("SailingStatsButton", sailing);
  ShowTab("BattleStatsButton", !sailing);
}

// Each tab needs the children Tab, On and Off under its name.
void ShipPanelView::ShowTab(const std::string& name, bool selected) {
  Part<Picture>(name + "/Tab").Show(_sprites.Find(selected ? "tab_on" : "tab_off"));
  Part(name + "/On").SetVisible(selected);
  Part(name + "/Off").SetVisible(!selected);
}

void ShipPanelView::Punch() {
  for (ShipStatsView* stats : {&Health, &Reload, &Attack, &Damage, &Speed, &Capacity, &Production})
    stats->PunchValue();
}

void ShipPanelView::ShakeCost() {
  // Setting _shake ends the shake before it, so quick repeated calls do not pile up.
  _shake.Set(_tweening.Play(Root().Life()))
      ->Append(0.4f, Shake(Part("UpgradeCost"), {18, 0}, {.randomness = 0}))
      .CompleteWhenEnded();
}

void ShipPanelView::Celebrate() {
  Part<Particles>("Sparkles").Burst();
  Node& star = Part("Milestone");
  // An earlier punch may have been cut off halfway, so the star goes back to its full size before
  // the next one starts from there.
  star.SetScale({1, 1});
  _tweening.Play(star.Life())->Append(0.5f, PunchScale(star, {0.5f, 0.5f}, 3));
}

}  // namespace varnholt
