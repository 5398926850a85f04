#include "game/fleet/tavern/CaptainsGatchaPanelController.h"

#include "game/fleet/tavern/CaptainsGatchaChancesPanelView.h"
#include "game/screen/texts/UpdateOnCurrentLanguage.h"

namespace varnholt {

void CaptainsGatchaPanelController::InitializeView() {
  View().BuyButton().OnClickInteractable().Subscribe(_life, [this] { TryPurchase(); });
  View().LootTableButton().OnClickAsObservable().Subscribe(
      _life, [this] { _openPanels.OpenPanel<CaptainsGatchaChancesPanelView>(); });
  _around.Draws.ShowWonCard().Subscribe(
      _life, [this](const CaptainModel* captain) { AnimateReceivingGatcha(*captain); });
  UpdateOnCurrentLanguage(_around.Draws.CanBuy(), _around.Texts).Subscribe(_life, [this](bool canBuy) {
    View().SetCanBuy(canBuy);
    View().SetBuyText(_around.Texts.BuyCaptainCash(_around.Draws.Cost(), canBuy));
  });
  View().Reset();
}

void CaptainsGatchaPanelController::TryPurchase() {
  if (_around.Draws.CanBuy().Value()) return _around.Draws.Buy();
  _around.Confirmations.ShowConfirmationPanel(
      _around.Texts.Get("NotEnoughCaptainCash"), _around.Texts.Get("GoToShop"), [this] {
        Close();
        _around.Shop.OpenShopSubject().OnNext(ShopCategoryType::CaptainCash);
      });
}

void CaptainsGatchaPanelController::AnimateReceivingGatcha(const CaptainModel& captain) {
  constexpr std::int64_t kDelayBeforeSkip = 200;
  const std::int32_t id = captain.Id(), stars = captain.Stars().Value(), cards = captain.OwnedCards().Value(),
                     needed = captain.CardsForNextLevel().Value();
  const auto progress = [needed](std::int32_t owned) {
    return needed == 0 ? 1.f : static_cast<float>(owned) / static_cast<float>(needed);
  };
  _revealed = &captain;
  _animationComplete = false;
  _taps.Reset();
  View().AnimateReceivingGatcha(
      {.CaptainId = id,
       .CaptainsName = _around.CaptainTable.GetCaptainName(id),
       .CaptainAbilityType = captain.CaptainAbilityType(),
       .Level = captain.Level().Value(),
       .Stars = stars,
       .StarsText = CaptainTexts::StarsOnCard(stars, _around.CaptainTable.GetMaxStars(id)),
       .Description = _around.Texts.Get(GetDescription(captain)),
       .Cards = {_around.Texts.Cards(cards, needed), _around.Texts.Cards(cards + 1, needed)},
       .CardProgressPair = {progress(cards), progress(cards + 1)}},
      [this] { OnAnimationComplete(); });
  OnTap(kDelayBeforeSkip, [this] { _animationComplete ? FinalizeAnimation() : SkipAnimation(); });
}

// What the card means for a captain who hasn't got it yet
const char* CaptainsGatchaPanelController::GetDescription(const CaptainModel& captain) const {
  const bool isHired = captain.Stars().Value() > 0;
  const std::int32_t cards = captain.OwnedCards().Value();
  const bool isLastCard = cards + 1 == captain.CardsForNextLevel().Value();
  if (captain.IsAtMaxStars().Value()) return "CaptainGatchaDescriptionCaseMaxCards";
  if (isHired)
    return isLastCard ? "CaptainGatchaDescriptionCaseRankUp" : "CaptainGatchaDescriptionCaseBeforeRankUp";
  if (cards == 0) return "CaptainGatchaDescriptionCaseFirstCard";
  return isLastCard ? "CaptainGatchaDescriptionCaseUnlock" : "CaptainGatchaDescriptionCaseBeforeUnlock";
}

void CaptainsGatchaPanelController::OnAnimationComplete() {
  _animationComplete = true;
  if (HasNewStar()) FinalizeAnimation();
}

void CaptainsGatchaPanelController::SkipAnimation() {
  constexpr std::int64_t kDelayBeforeClosingPanel = 1000;  // so that the card is seen
  View().FastForward();
  if (_revealed) OnTap(kDelayBeforeClosingPanel, [this] { FinalizeAnimation(); });
}

void CaptainsGatchaPanelController::FinalizeAnimation() {
  _taps.Reset();
  View().Reset();
  const CaptainModel* captain = std::exchange(_revealed, nullptr);  // each card is celebrated once
  if (!captain) return;
  if (const auto star = _around.CaptainCelebrations.CreateNewStarDto(captain->Id()))
    _around.Celebration.ShowOverlay().OnNext(*star);
}

bool CaptainsGatchaPanelController::HasNewStar() const {
  return _revealed && _revealed->StarsChange().Value().first < _revealed->StarsChange().Value().second;
}

void CaptainsGatchaPanelController::OnTap(std::int64_t afterMilliseconds, std::function<void()> then) {
  _around.Time.After(_taps, afterMilliseconds, [this, then = std::move(then)] {
    View().TapToContinueButton().OnClickAsObservable().First().Subscribe(_taps, then);
  });
}

}  // namespace varnholt
