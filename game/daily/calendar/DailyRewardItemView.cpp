/*
 * Fills one page of the calendar: its day, its gift and its state. Layouts differ, so the image,
 * the chest and the page background are looked up and left out where they are missing.
 */
#include "game/daily/calendar/DailyRewardItemView.h"

#include "engine/render/ISprites.h"
#include "engine/scene/Picture.h"
#include "engine/text/Text.h"
#include "engine/ui/FitInto.h"
#include "engine/views/ViewLoader.h"
#include "game/rewards/chests/ChestPicture.h"

namespace varnholt {

void DailyRewardItemView::SetDay(const std::string& text) { Part<Text>("Day").SetText(text); }

void DailyRewardItemView::SetReward(const std::string& sprite, const std::string& description) {
  Part<Text>("Description").SetText(description);
  if (Node* image = Root().Find("Image"))
    FitInto(*image->Get<Picture>(), _loader.Tools().sprites.Find(sprite), 136);
}

void DailyRewardItemView::SetChest(std::int32_t chestId) {
  if (Node* chest = Root().Find("Chest")) ChestPicture(*chest, _loader.Tools().sprites).ShowOpen(chestId);
}

// Safe to repeat with a new state, since each call sets both the on and the off case of what it
// touches.
void DailyRewardItemView::SetState(State state) {
  const bool collected = state == State::Collected, today = state == State::Today;
  Part("Collected").SetVisible(collected);
  Part("Rays").SetVisible(today);
  Root().SetScale(today ? Vec2{1.04f, 1.04f} : Vec2{1, 1});
  Node* page = Root().Find("Page");
  // Without a background the prize keeps its image and full strength, even once collected. Other
  // pages then hide the image and fade the reward to half.
  if (!page) return;
  const char* const sprite = today ? "day_today" : collected ? "day" : "day_later";
  page->Get<Picture>()->Show(_loader.Tools().sprites.Find(sprite));
  Part("Image").SetVisible(!collected);
  Part("Reward").SetAlpha(collected ? 0.5f : 1);
}

}  // namespace varnholt
