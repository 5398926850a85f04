/*
 * Writes a mission's look, texts, progress and rewards into the parts of a loaded layout, which
 * are found by name. The setters at the top serve both the row and the banner, the later ones the
 * row alone. Nothing is remembered here, so a setter can be called again at any time; rewards
 * alone pile up, and need ResetMissionRewards before a new set is added.
 */
#include "game/daily/missions/MissionItemView.h"

#include "base/text/StringExtensions.h"
#include "engine/render/ISprites.h"
#include "engine/scene/Picture.h"
#include "engine/text/Text.h"
#include "engine/ui/FitInto.h"
#include "engine/ui/ProgressBar.h"
#include "engine/views/Styles.h"
#include "game/screen/texts/ZQVColors.h"

namespace varnholt {

void MissionView::SetLook(const MissionLook& look) {
  const Toolkit& tools = _loader.Tools();
  FitInto(Part<Picture>("Icon"), tools.sprites.Find(look.icon), 130);
  Part<Picture>("Tile/Ground").SetColor(*tools.styles.FindColor(look.ground));
}

void MissionView::SetProgress(float progress, const std::string& text) {
  Part<ProgressBar>("ProgressBar").SetValue(progress);
  Part<Text>("ProgressText").SetText(text);
}

void MissionView::ResetMissionRewards() { Part("Rewards").DestroyChildren(); }

void MissionView::AddMissionReward(const std::string& sprite, const std::string& text) {
  const Node& reward = _loader.Load("MissionReward", Part("Rewards"));
  FitInto(*reward.Find("Icon")->Get<Picture>(), _loader.Tools().sprites.Find(sprite), 74);
  reward.Find("Amount")->Get<Text>()->SetText(text);
}

void MissionItemView::SetMissionName(const std::string& text) { Part<Text>("Name").SetText(text); }
void MissionItemView::SetCurrentMissionDescription(std::string text) {
  // The orange that shines on the banner's blue can't be read on a light row.
  const std::string dark = Colorize("", ZQVColors::DarkOrange);
  // Swaps only the first opening tag, up to but without its '>', for the one that Colorize puts
  // around an empty text. The old '>' and closing tag stay and serve the new colour. A text
  // without a colour tag is left as it is.
  if (const std::size_t at = text.find("<color="); at != text.npos)
    text.replace(at, text.find('>', at) - at, dark, 0, dark.find('>'));
  Part<Text>("Description").SetText(text);
}

void MissionItemView::SetState(State state) {
  const bool claimable = state == State::Claimable, claimed = state == State::Claimed;
  Part("Open").SetVisible(!claimable);
  Part("Ready").SetVisible(claimable);
  Part("ClaimButton").SetVisible(claimable);
  Part("ProgressBar").SetVisible(state == State::UnderWay);
  Part("Claimed").SetVisible(claimed);
  // Set in both cases, so that a row which showed a claimed mission gets its full strength back.
  for (const char* part : {"Open", "Content"}) Part(part).SetAlpha(claimed ? 0.55f : 1);
}

}  // namespace varnholt
