#pragma once
#include "game/daily/treasures/BoostCardController.h"
#include "game/daily/treasures/BoostCardsPanelView.h"
#include "game/daily/treasures/BoostCardsPool.h"
#include "game/screen/panels/PanelController.h"

namespace varnholt {

// Fills the chamber with its treasures. Whoever opens it for the first time is told what they are good for.
class BoostCardsPanelController final : public PanelController<BoostCardsPanelView> {
 public:
  struct Surroundings {
    const BoostCardsPool& Cards;
    const BoostCardsPersistence& OwnCards;
    const BoostCardController::Factory& MakeTreasure;
    const ViewLoader& Loader;
  };
  BoostCardsPanelController(IDisposer& life, const Lazy<BoostCardsPanelView>& view,
                            const PanelFramework& framework, const Surroundings& around)
      : PanelController(life, view, framework, PanelOpenStrategy::ReplaceTopMostPanel), _around(around) {}

 private:
  void InitializeView() override {
    for (const auto& card : _around.Cards.BoostCards()) {
      _views.push_back(std::make_unique<BoostCardView>(_around.Loader, View().BoostCardsContent()));
      _controllers.push_back(_around.MakeTreasure(*card, *_views.back()));
    }
    _around.OwnCards.AcquiredBoostCards().ObserveCountChanged(true).Subscribe(
        _life, [this](std::int32_t owned) {
          const auto all = static_cast<std::int32_t>(_views.size());
          View().SetBoostCardCounter(static_cast<float>(owned) / static_cast<float>(all),
                                     BoostTexts::XOutOfY(owned, all));
        });
  }

  const Surroundings& _around;
  std::vector<std::unique_ptr<BoostCardView>> _views;
  std::vector<std::shared_ptr<BoostCardController>> _controllers;
};

}  // namespace varnholt
