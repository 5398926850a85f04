#include "game/rewards/RewardOverlayPanelView.h"

#include "engine/audio/AudioPlayer.h"
#include "engine/render/ISprites.h"
#include "engine/scene/Particles.h"
#include "engine/scene/Picture.h"
#include "engine/tween/Tweens.h"
#include "game/rewards/Padlock.h"

namespace varnholt {

RewardOverlayPanelView::RewardOverlayPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
    : PanelView(life, stage, loader, "RewardOverlayPanelView",
                stage.AddCanvas(life, "Reward", SortingLayer::Overlay)),
      _loader(loader) {}

Node& RewardOverlayPanelView::SetStage(const std::string& layout) {
  Node& root = Part("PanelRoot");
  root.DestroyChildren();
  return _loader.Load(layout, root);
}

void RewardOverlayPanelView::SetItemSprite(const std::string& name) {
  const ISprites& sprites = _loader.Tools().sprites;
  const std::string large = "large_" + name;  // icons are small; of some there is a large picture, too
  auto& item = Part<Picture>("Item");
  item.Owner().SetVisible(true);
  item.FollowSprite();
  item.Show(sprites.Find(sprites.Has(large) ? large : name));
  const Vec2 size = item.Shown().size, room = item.Owner().Parent()->Size();
  const float scale = std::min(room.x / size.x, room.y / size.y);
  item.Owner().SetPivot({0.5f, 0.5f});
  item.Owner().SetScale({scale, scale});
}

// Short texts, such as a number, are shown up to twice as large.
void RewardOverlayPanelView::SetDescription(const std::string& text) {
  auto& description = Part<Text>("Description");
  description.SetText(text);
  const float scale = std::clamp(400 / std::max(description.PreferredSize().x, 1.f), 1.f, 2.f);
  description.Owner().SetScale({scale, scale});
}

Node& RewardOverlayPanelView::SetCustomTemplate(const std::string& layout) {
  return _loader.Load(layout, Part("Template"));
}

Node& RewardOverlayPanelView::ShowConsecutiveAdPlacement() {
  Node& row = Part("ConsecutiveAdView");
  row.SetVisible(true);
  Part("Description").SetPosition({0, 590});
  Part("TapToText").SetPosition({0, 64});
  return row;
}

const IReadOnlyButton& RewardOverlayPanelView::ShowWayAboard() {
  constexpr float kUnlocked = 1.6f;  // seconds until the shadow in the door has a face
  Node& way = Part("WayAboard");
  way.SetScale({0, 0});
  _loader.Tools()
      .tweening.Play(way.Life())
      ->Wait(kUnlocked)
      .Then([&way] { way.SetVisible(true); })
      .Append(0.4f, ScaleTo(way, {1, 1}), Ease::OutBack);
  return Part<ReactiveButton>("WayAboard");
}

void RewardOverlayPanelView::Celebrate(const std::string& sting) {
  Node &reward = Part("Reward"), &tap = Part("TapToText");
  reward.SetScale({0.2f, 0.2f});
  tap.SetAlpha(0);
  _loader.Tools()
      .tweening.Play(reward.Life())
      ->Append(0.9f, ScaleTo(reward, {1, 1}), Ease::OutElastic)
      .ThenAt(0.12f,
              [this] {
                for (const auto& confetti : Part("Confetti").Children()) confetti->Get<Particles>()->Burst();
              })
      .Append(0.4f, FadeTo(tap, 1));
  _loader.Tools().audio.PlaySting(sting);
}

void RewardOverlayPanelView::UnlockAnimation() {
  const Padlock lock(Part("Lock"), Part<Picture>("Item"));
  _loader.Tools()
      .tweening.Play(Root().Life())
      ->Append(0.8f, Shake(Part("Item"), {50, 50}, {.vibrato = 25}))
      .Append(0.5f, lock.Rise(), Ease::InOutExpo)
      .Append(0.7f, lock.TurnAway(), Ease::InOutExpo)
      .Join(0.5f, lock.Light());
}

}  // namespace varnholt
