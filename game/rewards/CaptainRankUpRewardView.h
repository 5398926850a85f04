/*
 * Plays the promotion of a captain: old stars and ability first, a shake, then the new ones with a
 * sound and the new maximum level.
 */
#pragma once
#include <utility>

#include "engine/audio/AudioPlayer.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/Toolkit.h"
#include "game/rewards/CaptainRewardView.h"

namespace varnholt {

// The stars of a captain tremble, then there is one more.
class CaptainRankUpRewardView final : public CaptainRewardView {
 public:
  using CaptainRewardView::CaptainRewardView;
  using StarsAndAbility = std::pair<std::string, std::string>;

  void AnimateRankUp(const Toolkit& tools, const StarsAndAbility& previous, const StarsAndAbility& current,
                     const std::string& maxLevel) {
    Node &stars = Part("Stars"), &level = Part("MaxLevel");
    Part("Promotion").SetVisible(true);
    ShowStars(previous);
    level.Get<Text>()->SetText(maxLevel);
    level.SetVisible(false);
    // The swap comes after 1.6 seconds, 0.1 of waiting and 1.5 of shaking, and the punch ends at
    // 1.9. The step in between works on a copy of this view, but holds the level node and the
    // audio player by reference, so these must still exist then.
    tools.tweening.Play(Root().Life())
        ->Wait(0.1f)
        .Append(1.5f, Shake(stars, {10, 10}, {.fadesOut = false}))
        .Then([view = *this, &level, current, &audio = tools.audio]() mutable {
          audio.PlaySfx("star");
          view.ShowStars(current);
          level.SetVisible(true);
        })
        .Append(0.3f, PunchScale(stars, {0.5f, 0.5f}, 1));
  }

 private:
  // Stars and ability text change together, so the two never show different ranks.
  void ShowStars(const StarsAndAbility& now) {
    Part<Text>("Stars").SetText(now.first);
    SetCaptainAbilityDescription(now.second);
  }
};

}  // namespace varnholt
