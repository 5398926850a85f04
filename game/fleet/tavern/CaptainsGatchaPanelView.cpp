/*
 * Plays the turning of a card as one tween sequence and puts the panel back to its waiting state.
 * A reveal first resets all parts, then fills the card with the values from before the draw, and
 * only then queues glow, turn, experience gain and new card count, with onComplete as the last
 * step. The running sequence is held twice: _animation replaces or stops it, while _sequence lets
 * FastForward bring it to its end.
 */
#include "game/fleet/tavern/CaptainsGatchaPanelView.h"

#include "engine/audio/AudioPlayer.h"
#include "engine/scene/Particles.h"

namespace varnholt {
namespace {

// From the first glow to the turned card
constexpr float kGlowDuration = 0.5f, kTurnDuration = 0.14f, kCaptainDuration = 0.5f;
// Added to the three durations above, these bring onComplete about 2.94 seconds after the start:
// 0.5 + 0.14 + 0.5 + 1.3 + 0.5.
constexpr float kDelayToUpdateCardCount = 1.3f, kDelayToComplete = 0.5f;
constexpr float kCaptainSize = 1.12f;

// Interpolates linearly: from {500, 700} to {1300, 1500}, a share of 0.5 gives {900, 1100}. The
// node is captured by reference and must outlive the animation.
Animation Resize(Node& node, Vec2 from, Vec2 to) {
  return Count(0, 1, [&node, from, to](float share) { node.SetSize(from + (to - from) * share); });
}

}  // namespace

void CaptainsGatchaPanelView::SetRevealing(bool revealing) {
  for (const char* part : {"TapToContinueButton", "TapToText"}) Part(part).SetVisible(revealing);
  for (const char* part : {"BuyGroup", "Title"}) Part(part).SetVisible(!revealing);
}

void CaptainsGatchaPanelView::Reset() {
  // Stopped before the parts are hidden, since later steps of a running sequence would show them
  // again.
  _animation.Set({});
  // Leaves FastForward nothing to complete while the next card waits.
  _sequence = {};
  _captain.StopAnimation();
  for (const char* part : {"Captain", "Sunburst", "Glow", "WhiteOverlay", "Description"})
    Part(part).SetVisible(false);
  Part("CardBack").SetVisible(true);
  // A finished turn leaves the back at width 0, where being visible alone would not show it.
  Part("CardBack").SetScale({1, 1});
  SetRevealing(false);
}

void CaptainsGatchaPanelView::ShowCard(const CaptainsGatchaAnimationDto& captain) {
  _captain.SetCaptain(captain.CaptainId, captain.CaptainsName, captain.CaptainAbilityType);
  // A captain with 0 stars is shown with one; 3 stars stay 3.
  _captain.SetStars(captain.CaptainId, std::max(1, captain.Stars), captain.StarsText);
  _captain.SetLevel(std::to_string(captain.Level));
  // Only the values from before the draw go in here; the sequence brings in the second of each
  // pair later.
  _captain.SetCards(captain.Cards.first);
  _captain.SetCardsProgress(captain.CardProgressPair.first);
  Part<Text>("Description").SetText(captain.Description);
}

void CaptainsGatchaPanelView::AnimateReceivingGatcha(const CaptainsGatchaAnimationDto& captain,
                                                     std::function<void()> onComplete) {
  Reset();
  SetRevealing(true);
  ShowCard(captain);
  Node &back = Part("CardBack"), &card = Part("Captain"), &glow = Part("Glow"), &flash = Part("WhiteOverlay"),
       &rays = Part("Sunburst");
  glow.SetVisible(true);
  // Width 0 at full height: the front starts edge-on, just as the back ends its turn.
  card.SetScale({0, kCaptainSize});
  rays.SetScale({});
  flash.SetAlpha(1);
  _sequence = _animation.Set(_tools.tweening.Play(Root().Life()));
  _sequence->Append(kGlowDuration, Resize(glow, {500, 700}, {1300, 1500}), Ease::InOutQuad)
      .Join(kGlowDuration, Shake(back, {14, 14}))
      .Then([this] { _tools.audio.PlaySfx("flip"); })
      .Append(kTurnDuration, ScaleTo(back, {0, kCaptainSize}))
      .Then([this] {
        // Back and front change places while both have width 0, so the swap itself can't be seen.
        for (const char* part : {"Glow", "CardBack"}) Part(part).SetVisible(false);
        for (const char* part : {"WhiteOverlay", "Captain", "Sunburst", "Description"})
          Part(part).SetVisible(true);
        Part<Particles>("Sparkles").Burst();
      })
      .Append(kCaptainDuration, ScaleTo(card, {kCaptainSize, kCaptainSize}), Ease::OutBack)
      .Join(kCaptainDuration, FadeTo(flash, 0))
      .Join(kCaptainDuration, ScaleTo(rays, {1, 1}))
      .Then([this, progress = captain.CardProgressPair] { _captain.AnimateExperienceGain(progress); })
      .Wait(kDelayToUpdateCardCount)
      .Then([this, cards = captain.Cards.second] { _captain.SetCards(cards); })
      .Wait(kDelayToComplete)
      .Then(std::move(onComplete));
}

void CaptainsGatchaPanelView::FastForward() {
  // The local reference keeps the tween alive during Complete, even if a callback clears _sequence
  // meanwhile.
  if (const Ref<Tween> sequence = _sequence) sequence->Complete();
}

}  // namespace varnholt
