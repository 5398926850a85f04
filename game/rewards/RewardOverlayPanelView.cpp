#include "game/rewards/RewardOverlayPanelView.h"

#include "engine/audio/AudioPlayer.h"
#include "engine/scene/Particles.h"
#include "engine/scene/Picture.h"
#include "engine/text/Letters.h"
#include "engine/tween/Tweens.h"

namespace varnholt {

RewardOverlayPanelView::RewardOverlayPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
    : PanelView(life, stage, loader, "RewardOverlayPanelView",
                stage.AddCanvas(life, "Reward", SortingLayer::Overlay)),
      _loader(loader) {}

void RewardOverlayPanelView::SetItemSprite(const std::string& name) {
  const ISprites& sprites = _loader.Tools().letters.sprites;
  const std::string large = "large_" + name;  // icons are small; some are drawn for this moment, too
  auto& item = Part<Picture>("Item");
  item.Owner().SetVisible(!name.empty());
  if (name.empty()) return;
  item.FollowSprite();
  item.Show(sprites.Find(sprites.Has(large) ? large : name));
  const Vec2 size = item.Shown().size;
  constexpr float kRoom = 540;
  const float scale = kRoom / std::max(size.x, size.y);
  item.Owner().SetPivot({0.5f, 0.5f});
  item.Owner().SetScale({scale, scale});
}

Node& RewardOverlayPanelView::SetCustomTemplate(const std::string& layout) const {
  return _loader.Load(layout, Part("Template"));
}

void RewardOverlayPanelView::Reset() {
  _unlocking.Set({});
  SetDescription("");
  SetItemSprite("");
  Part<Picture>("Item").SetColor({});
  Part("Template").DestroyChildren();
  Part("LockGroup").SetVisible(false);
  Part("LockGroup/Lock").SetPosition({});
  Part("LockGroup/Lock").SetScale({1.6f, 1.6f});
}

void RewardOverlayPanelView::Celebrate() {
  Node &reward = Part("Reward"), &tap = Part("TapToText");
  reward.SetScale({0.2f, 0.2f});
  tap.SetAlpha(0);
  _entrance.Set(_loader.Tools().tweens.Play(Root().Life()))
      ->Append(0.9f, ScaleTo(reward, {1, 1}), Ease::OutElastic)
      .ThenAt(0.12f,
              [this] {
                for (const char* confetti : {"ConfettiRed", "ConfettiGold", "ConfettiBlue", "ConfettiGreen"})
                  Part<Particles>(confetti).Burst();
              })
      .Append(0.4f, FadeTo(tap, 1));
  _loader.Tools().audio.PlaySting("reward");
}

void RewardOverlayPanelView::UnlockAnimation() {
  Node &item = Part("Item"), &lock = Part("LockGroup/Lock");
  auto& picture = Part<Picture>("Item");
  Part("LockGroup").SetVisible(true);
  const auto tint = [&picture](float light) {
    const auto value = static_cast<std::uint8_t>(255 * light);
    picture.SetColor({value, value, value});
  };
  tint(0.2f);
  _unlocking.Set(_loader.Tools().tweens.Play(Root().Life()))
      ->Append(0.8f, Shake(item, {50, 50}, {.vibrato = 25}))
      .Append(0.5f, MoveTo(lock, {0, 15}), Ease::InOutExpo)
      .Append(0.7f, ScaleTo(lock, {-1.6f, 1.6f}), Ease::InOutExpo)  // turns around and is gone
      .Join(0.5f, Count(0.2f, 1, tint))
      .Then([this] { Part("LockGroup").SetVisible(false); });
}

}  // namespace varnholt
