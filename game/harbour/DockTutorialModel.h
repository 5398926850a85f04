#pragma once
#include "base/container/IInitializable.h"
#include "base/reactive/CombineLatest.h"
#include "game/fleet/docks/DocksModelPool.h"
#include "game/screen/tutorial/TutorialPersistence.h"

namespace varnholt {

// Shows a new player that docks can be bought: it is about the second one, the first to have a price.
class DockTutorialModel final : public IInitializable {
 public:
  static constexpr std::int32_t TutorialDock = 1;
  DockTutorialModel(IDisposer& life, const TutorialPersistence& tutorial, const DocksModelPool& docks,
                    const CashPersistence& cash, const DocksData& dockTable)
      : _life(life),
        _tutorial(tutorial),
        _docks(docks),
        _showArrow(
            ToProperty(CombineLatest(tutorial.FirstDockBought(), cash.Amount(),
                                     [price = dockTable.GetBuyCost(TutorialDock)](
                                         bool bought, double amount) { return !bought && amount >= price; }),
                       life)) {}
  void Initialize() override {
    _docks.Count().Subscribe(_life, [this](std::int32_t count) {
      if (count > TutorialDock) _tutorial.FirstDockBought().Set(true);
    });
  }

  const IReadOnlyReactiveProperty<bool>& ShouldShowTutorialArrowOnDock() const { return _showArrow; }
  bool FirstBuyTutorialArrowComplete() const { return _tutorial.FirstDockBought().Value(); }
  // The plates at the docks are shown once the first ship has come home.
  const IReadOnlyReactiveProperty<bool>& ShouldShowBuyButton() const {
    return _tutorial.FirstShipReturnedOnce();
  }
  static bool IsTutorialDock(std::int32_t dock) { return dock == TutorialDock; }

 private:
  IDisposer& _life;
  const TutorialPersistence& _tutorial;
  const DocksModelPool& _docks;
  IReadOnlyReactiveProperty<bool> _showArrow;
};

}  // namespace varnholt
