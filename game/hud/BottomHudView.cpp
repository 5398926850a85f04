#include "game/hud/BottomHudView.h"

#include "engine/scene/Picture.h"

namespace varnholt {
namespace {

constexpr float kSeconds = 0.5f;
constexpr Vec2 kCurrentIcon{1.5f, 1.5f}, kOtherIcon{1.2f, 1.2f};
constexpr float kCurrentHeight = 36, kOtherHeight = 18;  // of the icon
constexpr Color kLocked{184, 158, 148, 255};             // in the shade of the wood

}  // namespace

BottomHudView::BottomHudView(IDisposer& life, Stage& stage, const ViewLoader& loader)
    : View(loader, "BottomHudView", stage.AddCanvas(life, "BottomHud", SortingLayer::HudOverlay).Root()),
      _life(life),
      _tweening(loader.Tools().tweening),
      _highlighter(Part("Highlighter")),
      _entries{EntryOf("IslandButton"), EntryOf("ShopButton"), EntryOf("AdBoostButton"),
               EntryOf("BattlesButton"), EntryOf("ShipyardButton")} {}

BottomHudView::Entry BottomHudView::EntryOf(const char* name) const {
  const std::string button = name;
  return {Part<ReactiveButton>(button),   Part(button + "/Icon"),
          Part(button + "/Label"),        Part(button + "/Lock"),
          Part(button + "/Glow"),         Part(button + "/NoveltyReminder"),
          Part<Text>(button + "/Status"), Part<ProgressBar>(button + "/Progress")};
}

void BottomHudView::SetUnlocked(BottomHudContext context, bool unlocked) {
  const Entry& entry = At(context);
  entry.button.SetInteractable(unlocked);
  entry.lock.SetVisible(!unlocked);
  entry.icon.Get<Picture>()->SetColor(unlocked ? Color{} : kLocked);
  entry.label.SetAlpha(unlocked ? 1 : 0.7f);
}

void BottomHudView::SetNoveltyReminder(BottomHudContext context, bool isNew) {
  Node& reminder = At(context).reminder;
  reminder.SetVisible(isNew);
  reminder.Find("Text")->Get<Text>()->SetText("!");
}

void BottomHudView::SetProminent(BottomHudContext context, bool prominent) {
  At(context).glow.SetVisible(prominent);
}

void BottomHudView::SetStatus(BottomHudContext context, const std::string& text) {
  const Entry& entry = At(context);
  entry.status.SetText(text);
  entry.status.Owner().SetVisible(!text.empty());
  entry.label.SetVisible(text.empty());
}

void BottomHudView::SetProgress(BottomHudContext context, float progress) {
  At(context).progress.SetValue(progress);
  At(context).progress.Owner().SetVisible(progress > 0);
}

void BottomHudView::SetCurrentContext(BottomHudContext context) {
  const Ref<Tween> tween = _sliding.Set(_tweening.Play(_life));
  tween->Append(kSeconds,
                MoveTo(_highlighter, {At(context).button.Owner().Position().x, _highlighter.Position().y}),
                Ease::OutSine);
  for (const Entry& entry : _entries) {
    const bool current = &entry == &At(context);
    tween->Join(kSeconds, ScaleTo(entry.icon, current ? kCurrentIcon : kOtherIcon), Ease::OutSine);
    tween->Join(kSeconds, MoveTo(entry.icon, {0, current ? kCurrentHeight : kOtherHeight}), Ease::OutSine);
  }
}

void BottomHudView::PunchShipyardIcon() {
  Node& button = At(BottomHudContext::Shipyard).button.Owner();
  button.SetScale({1, 1});
  _punch.Set(_tweening.Play(_life))->Append(1.5f, PunchScale(button, {0.2f, 0.2f}), Ease::InOutSine);
}

}  // namespace varnholt
