#pragma once
#include "base/reactive/Merge.h"
#include "game/balance/RewardType.h"
#include "game/battle/BattleTexts.h"
#include "game/battle/adventure/AdventureBattleProvider.h"
#include "game/battle/adventure/AdventureFirstTimeOpeningTutorialModel.h"
#include "game/battle/battlemap/AdventureInfoPanelView.h"
#include "game/hud/CountersView.h"
#include "game/screen/panels/PanelController.h"

namespace varnholt {

// Explains the adventure to who comes there for the first time, and again to who taps the trophy, which
// counts how often it was won.
class AdventureInfoPanelController final : public PanelController<AdventureInfoPanelView> {
 public:
  AdventureInfoPanelController(IDisposer& life, const Lazy<AdventureInfoPanelView>& view,
                               const PanelFramework& framework, CountersView& counters,
                               const AdventureBattleProvider& adventureBattles,
                               const AdventureBattlePersistence& adventure,
                               const AdventureFirstTimeOpeningTutorialModel& adventureGuide,
                               const BattleTexts& texts)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
        _counters(counters),
        _adventureBattles(adventureBattles),
        _adventure(adventure),
        _adventureGuide(adventureGuide),
        _texts(texts) {}
  void Initialize() override {
    MergeAsUnit(_adventureGuide.ShowInfo(), _counters.AdventureInfoButton().OnClickAsObservable())
        .Subscribe(_life, [this] { Open(); });
    _adventure.CurrentEvolution().Subscribe(
        _life, [this](std::int32_t won) { _counters.AdventureEvolution.SetCashText(LogText(won)); });
  }

 private:
  void InitializeView() override {
    _texts.Language().Subscribe(_life, [this] {
      const std::int32_t battles = _adventureBattles.GetMaxLevel();
      View().SetTexts({_texts.AdventureInfoPanelTextSlot1(CaptainCash()),
                       _texts.AdventureInfoPanelTextSlot2(), _texts.AdventureInfoPanelTextSlot3(battles)});
    });
  }
  double CaptainCash() const {  // of all its victories
    double sum = 0;
    for (std::int32_t level = 1; level <= _adventureBattles.GetMaxLevel(); ++level)
      for (const RewardItem& reward : _adventureBattles.GetReward(level))
        if (reward.RewardType == RewardType::CaptainCash) sum += reward.Amount;
    return sum;
  }

  CountersView& _counters;
  const AdventureBattleProvider& _adventureBattles;
  const AdventureBattlePersistence& _adventure;
  const AdventureFirstTimeOpeningTutorialModel& _adventureGuide;
  const BattleTexts& _texts;
};

}  // namespace varnholt
