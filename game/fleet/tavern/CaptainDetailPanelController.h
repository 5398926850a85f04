#pragma once
#include "game/fleet/captains/CaptainAbilityLocalizationService.h"
#include "game/fleet/captains/CaptainTexts.h"
#include "game/fleet/tavern/CaptainDetailPanelModel.h"
#include "game/fleet/tavern/CaptainDetailPanelView.h"
#include "game/screen/panels/PanelController.h"

namespace varnholt {

// Opens over whatever shows the captain who was tapped, and follows her or him.
class CaptainDetailPanelController final : public PanelController<CaptainDetailPanelView> {
 public:
  CaptainDetailPanelController(IDisposer& life, const Lazy<CaptainDetailPanelView>& view,
                               const PanelFramework& framework, const CaptainDetailPanelModel& chosenCaptain,
                               const CaptainsData& captainTable, const CaptainTexts& texts,
                               const CaptainAbilityLocalizationService& abilities)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
        _chosenCaptain(chosenCaptain),
        _captainTable(captainTable),
        _texts(texts),
        _abilities(abilities) {}
  void Initialize() override {
    _chosenCaptain.OnCaptainSelected().Subscribe(_life, [this](const CaptainModel* captain) {
      _captain = captain;
      Open();
    });
  }

 private:
  void Show(IDisposer& open) override;
  void ShowLevel();
  void ShowRank();

  const CaptainDetailPanelModel& _chosenCaptain;
  const CaptainsData& _captainTable;
  const CaptainTexts& _texts;
  const CaptainAbilityLocalizationService& _abilities;
  const CaptainModel* _captain = nullptr;  // who is shown
};

}  // namespace varnholt
