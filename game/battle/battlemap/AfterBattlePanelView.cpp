#include "game/battle/battlemap/AfterBattlePanelView.h"

#include <cmath>
#include <stdexcept>

#include "engine/render/ISprites.h"
#include "engine/scene/Particles.h"
#include "engine/text/Text.h"

namespace varnholt {

AfterBattlePanelView::AfterBattlePanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
    : PanelView(life, stage, loader, "AfterBattlePanelView"), _loader(loader) {
  for (const char* captain : {"Captain1", "Captain2", "Captain3", "Captain4", "Captain5"}) {
    _captains.emplace_back(Part(captain), loader.Tools());
    _counting.push_back(std::make_unique<SerialDisposable>());
  }
}

void AfterBattlePanelView::SetView(BattleResult result, const LocalizationKeys& texts) {
  if (result != BattleResult::Victory && result != BattleResult::Defeat)
    throw std::out_of_range("battleResult");
  const bool isVictory = result == BattleResult::Victory;
  const ISprites& sprites = _loader.Tools().sprites;
  Part<Text>("ResultText").SetText(texts.Get(isVictory ? "Victory" : "Defeat"));
  Part<Text>("OkButtonText").SetText(texts.Get(isVictory ? "Claim" : "Ok"));
  Part<Text>("HelperText").SetText(texts.Get(isVictory ? "Reward" : "YouCanTry"));
  Part<Picture>("Banner").Show(sprites.Find(isVictory ? "ribbon_victory" : "ribbon_defeat"));
  Part<Picture>("OkButton").Show(sprites.Find(isVictory ? "button_buy" : "button_neutral"));
  for (const char* part : {"VictoryObjects", "Rewards"}) Part(part).SetVisible(isVictory);
  for (const char* part : {"DefeatObjects", "Tip"}) Part(part).SetVisible(!isVictory);
  if (!isVictory) return;
  for (const auto& confetti : Part("Confetti").Children()) confetti->Get<Particles>()->Burst();
}

void AfterBattlePanelView::SetCaptains(std::size_t number) {
  constexpr float kHeight = 1760, kBelow = -1138, kRow = 320;
  const float missing = number == 0 ? kRow : 0;
  for (std::size_t i = 0; i < _captains.size(); ++i) _captains[i].SetVisible(i < number);
  Part("PanelRoot").SetSize({Part("PanelRoot").Size().x, kHeight - missing});
  Part("Below").SetPosition({0, kBelow + missing});
}

void AfterBattlePanelView::AnimateCaptainExpText(std::size_t captain, double experience,
                                                 const CaptainTexts& texts) {
  auto& text = *_captains.at(captain).Root().Find("Gain")->Get<Text>();
  _counting[captain]
      ->Set(_loader.Tools().tweening.Play(Root().Life()))
      ->Append(1, Count(0, 1, [&text, &texts, experience](float share) {
                 text.SetText(texts.ExpGain(std::floor(experience * static_cast<double>(share))));
               }));
}

}  // namespace varnholt
