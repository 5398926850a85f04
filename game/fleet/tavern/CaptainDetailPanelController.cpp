#include "game/fleet/tavern/CaptainDetailPanelController.h"

#include <cmath>

#include "game/fleet/captains/CaptainAbilityConfig.h"
#include "game/fleet/captains/CaptainPortraits.h"
#include "game/screen/texts/UpdateOnCurrentLanguage.h"

namespace varnholt {

void CaptainDetailPanelController::Show(IDisposer& open) {
  if (!_captain) return;  // opened by a tester
  const std::int32_t id = _captain->Id();
  const CaptainAbilityType ability = _captain->CaptainAbilityType();
  View().SetName(_captainTable.GetCaptainName(id));
  View().SetPortrait(CaptainPortraits::GetPortrait(id), CaptainPortraits::Sky(id));
  View().SetAbilityIcon(CaptainAbilityConfig::GetIcon(ability));
  UpdateOnCurrentLanguage(_captain->AbilityValue(), _texts)
      .Subscribe(open, [this, id, ability](double value) {
        View().SetFlavorText(_texts.Get(_captainTable.GetCaptainFlavorTextLocaKey(id)));
        View().SetAbilityDescription(
            _abilities.GetShortDescription(ability, value, _captainTable.GetDuration(id)));
      });
  // Stars lift the highest level, too.
  UpdateOnCurrentLanguage(CombineAsUnit(_captain->Experience(), _captain->LevelCap()), _texts)
      .Subscribe(open, [this] { ShowLevel(); });
  UpdateOnCurrentLanguage(CombineAsUnit(_captain->OwnedCards(), _captain->Stars()), _texts)
      .Subscribe(open, [this] { ShowRank(); });
}

void CaptainDetailPanelController::ShowLevel() {
  const double gap = _captain->CurrentLevelExperienceGap().Value();
  const double left = _captain->ExperienceLeftTillNextLevel().Value();
  View().SetLevel(CaptainTexts::XOutOfY(_captain->Level().Value(), _captain->LevelCap().Value()));
  View().SetExperience(_captain->IsAtLevelCap().Value()
                           ? _texts.Get("Max")
                           : _texts.XOutOfYExperience(std::trunc(gap - left), std::trunc(gap)));
  View().SetExperienceProgress(static_cast<float>(_captain->CurrentExperienceProgress().Value()));
}

void CaptainDetailPanelController::ShowRank() {
  const std::int32_t stars = _captain->Stars().Value();
  View().SetUnlocked(stars > 0);
  View().SetRank(CaptainTexts::StarsOnCard(stars, _captainTable.GetMaxStars(_captain->Id())));
  View().SetCards(_texts.Cards(_captain->OwnedCards().Value(), _captain->CardsForNextLevel().Value()));
  View().SetCardsProgress(_captain->CardsProgress());
}

}  // namespace varnholt
