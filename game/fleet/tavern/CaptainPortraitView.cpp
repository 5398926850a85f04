#include "game/fleet/tavern/CaptainPortraitView.h"

#include <algorithm>

#include "engine/audio/AudioPlayer.h"
#include "engine/render/ISprites.h"
#include "engine/scene/Particles.h"
#include "engine/tween/Tweens.h"
#include "game/fleet/captains/CaptainAbilityConfig.h"
#include "game/fleet/captains/CaptainPortraits.h"

namespace varnholt {
namespace {

constexpr float kLevelAnimationDuration = 2;  // for all levels together

Animation Fill(ProgressBar& bar, float from, float to) {
  return Count(from, to, [&bar](float value) { bar.SetValue(value); });
}

}  // namespace

void CaptainPortraitView::Show(std::string_view part, const std::string& sprite) {
  Part<Picture>(part).Show(_tools.sprites.Find(sprite));
}

void CaptainPortraitView::SetCaptain(std::int32_t captainId, const std::string& name,
                                     CaptainAbilityType ability) {
  Part<Text>("CaptainName").SetText(name);
  Show("Ability", CaptainAbilityConfig::GetIcon(ability));
  SetStars(captainId, 1, "");
}

void CaptainPortraitView::SetStars(std::int32_t captainId, std::int32_t stars, const std::string& text) {
  const bool hired = stars > 0;
  const std::string metal = std::to_string(std::clamp(stars, 2, 5));
  Show("Portrait", hired ? CaptainPortraits::GetPortrait(captainId) : CaptainPortraits::Unknown(captainId));
  Part<Picture>("Sky").SetColor(hired ? CaptainPortraits::Sky(captainId) : CaptainPortraits::UnknownSky);
  if (Root().Find("Frame")) {  // small cards have none
    Show("Frame", "captain_card_frame_" + metal);
    Show("Foot", "captain_card_foot_" + metal);
  }
  Part("Medal").SetVisible(hired);
  Part<Text>("Stars").SetText(text);
}

void CaptainPortraitView::AnimateExperienceGain(std::pair<float, float> progress) {
  auto& bar = Part<ProgressBar>("CardsProgress");
  SetCheering(false);
  bar.SetValue(progress.first);
  _animation.Set(_tools.tweening.Play(Root().Life()))
      ->Wait(1)
      .Append(kLevelAnimationDuration, Fill(bar, progress.first, progress.second));
}

void CaptainPortraitView::AnimateLevelUp(std::pair<std::int32_t, std::int32_t> level,
                                         std::pair<float, float> progress, const std::string& lastLevel) {
  constexpr float kEmpties = 0.05f;
  const float seconds = kLevelAnimationDuration / static_cast<float>(level.second - level.first + 1);
  auto& bar = Part<ProgressBar>("CardsProgress");
  auto& shown = Part<Text>("Level");
  bar.SetValue(progress.first);
  SetCheering(false);
  shown.SetText(std::to_string(level.first));
  const Ref<Tween> tween = _animation.Set(_tools.tweening.Play(Root().Life()));
  tween->Wait(1).Append(seconds, Fill(bar, progress.first, 1));
  for (std::int32_t reached = level.first + 1; reached <= level.second; ++reached) {
    const bool isLast = reached == level.second;
    tween
        ->Then([this, &shown, text = isLast ? lastLevel : std::to_string(reached)] {
          shown.SetText(text);
          Cheer();
        })
        .Append(kEmpties, Fill(bar, 1, 0))
        .Append(seconds, Fill(bar, 0, isLast ? progress.second : 1))
        .Join(seconds / 2, PunchScale(shown.Owner(), {1, 1}, 1));
  }
}

void CaptainPortraitView::SetCheering(bool cheering) {
  for (const char* part : {"Halo", "Glory", "NewLevel"})
    if (Node* const shown = Root().Find(part)) shown->SetVisible(cheering);
}

void CaptainPortraitView::Cheer() {
  constexpr float kSeconds = 0.4f;
  Node& tag = Part("NewLevel");
  SetCheering(true);
  tag.SetScale({0, 0});
  _cheer.Set(_tools.tweening.Play(Root().Life()))->Append(kSeconds, ScaleTo(tag, {1, 1}), Ease::OutBack);
  for (const auto& sparks : Part("Sparks").Children()) sparks->Get<Particles>()->Burst();
  _tools.audio.PlaySfx("star");
}

}  // namespace varnholt
