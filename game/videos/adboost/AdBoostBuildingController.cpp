/*
 * Connects the boost's model to its building on the island and to its entry in the bottom bar.
 * Taps from both places end in the same handler, and locked taps in the same banner. In the other
 * direction, changes of the unlocking, the remaining time, the tutorial and the language flow into
 * the view and the bar.
 */
#include "game/videos/adboost/AdBoostBuildingController.h"

#include "base/reactive/CombineLatest.h"

namespace varnholt {

// Meant to run once: every call would add all subscriptions again. The handlers capture this, so
// the controller must live as long as _life.
void AdBoostBuildingController::Initialize() {
  const auto tap = [this] { _around.AdBoostButtons.OnButtonClicked(); };
  const auto sayWhatUnlocks = [this] {
    _around.Banners.ShowBanner(_around.Texts.DockUnlockCondition(AdTimedBoostModel::UnlockDockCount));
  };
  // Whole seconds. Below 1 the text is empty, which the last subscription takes as the sign that
  // no boost is running.
  const auto& remaining = _around.AdBoost.RemainingActiveTime();
  const Observable<std::string> time = remaining.Select(
      [](std::int64_t seconds) { return seconds < 1 ? "" : AdBoostTexts::Duration(seconds); });

  _view.AddBoostButton().OnClickAsObservable().Subscribe(_life, tap);
  // Fires while SetUnlocked(false) keeps the button from being interactable, so a tap on the
  // locked building explains itself.
  _view.AddBoostButton().OnClickNonInteractableAsObservable().Subscribe(_life, sayWhatUnlocks);
  _view.BuildButton().OnClickAsObservable().Subscribe(_life, tap);
  // Text reacts to exactly the four things that Status reads, so a new input to Status must join
  // the merge as well, or the bar shows a stale text.
  _around.Ways.Open(
      _life, BottomHudContext::AdBoost,
      {.IsUnlocked = _around.AdBoost.IsUnlocked(),
       .OnTap = tap,
       .OnLockedTap = sayWhatUnlocks,
       .IsNew = _around.AdBoostGuide.ShouldShowNoveltyReminder(),
       .IsProminent = CombineUsingAnd(_around.AdBoost.IsUnlocked(),
                                      remaining.Select([](std::int64_t seconds) { return seconds == 0; })),
       .Text = MergeAsUnit(_around.AdBoost.IsUnlocked(), remaining, _around.Ads.NoAdsModeEnabled(),
                           _around.Texts.Language())
                   .Select([this](Unit) { return Status(); }),
       .Progress = remaining.Select([](std::int64_t seconds) {
         // The cast comes before the division, which would otherwise drop the fraction: 3600 of
         // 7200 seconds gives 0.5, not 0.
         return static_cast<float>(seconds) / AdTimedBoostModel::TotalBoostTimePossible;
       })});
  _around.AdBoost.IsUnlocked().Subscribe(_life, [this](bool unlocked) { _view.SetUnlocked(unlocked); });
  _around.AdBoostGuide.ShouldShowNoveltyReminder().Subscribe(
      _life, [this](bool isNew) { _view.ShowBuildButton(isNew); });
  _around.AdBoostGuide.TutorialCompleted().Subscribe(_life, [this](bool been) { _view.SetBuilt(been); });
  // One text drives both calls: an empty one puts the building to sleep and hides the time, any
  // other wakes it and shows the time.
  time.Subscribe(_life, [this](const std::string& text) {
    _view.SetActive(!text.empty());
    _view.SetBuildingDisplayText(text);
  });
}

// Locked gives an empty text, no boost running gives the invitation, with or without a video icon,
// and a running boost gives the time left.
std::string AdBoostBuildingController::Status() const {
  if (!_around.AdBoost.IsUnlocked().Value()) return {};
  const std::int64_t seconds = _around.AdBoost.RemainingActiveTime().Value();
  return seconds < 1 ? _around.Texts.AdButtonWithPlay(_around.Ads.NoAdsModeEnabled().Value())
                     : AdBoostTexts::Duration(seconds);
}

}  // namespace varnholt
