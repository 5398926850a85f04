#include "tools/pace/Treasures.h"

#include "game/daily/treasures/BoostCardsPool.h"
#include "game/daily/treasures/BoostCardsUnlockModel.h"
#include "game/shop/BundlePool.h"
#include "game/shop/IShopUnlockModel.h"

namespace varnholt::pace {
namespace {

bool IsCheap(double price, double income) { return income * 300 >= price; }

}  // namespace

double Treasures::Play(double income) {
  if (!_world.Get<BoostCardsUnlockModel>().IsBuilt().Value()) return Build(income);
  for (const auto& treasure : _world.Get<BoostCardsPool>().BoostCards()) {
    if (treasure->BoostCardState().Value() == BoostCardStateType::Ready) {
      treasure->Activate();
      return 2;
    }
    if (treasure->BoostCardState().Value() == BoostCardStateType::NotAcquired &&
        treasure->Data().BoostCardUnlockType == BoostCardsUnlockType::Cash && treasure->CanBuy().Value() &&
        IsCheap(treasure->Data().Cost, income))
      return Acquire(*treasure);
  }
  return 0;
}

double Treasures::Build(double income) {
  auto& chamber = _world.Get<BoostCardsUnlockModel>();
  if (!chamber.IsUnlocked().Value() || !chamber.CanBuild().Value() ||
      !IsCheap(_world.Get<BoostCardsConfig>().BuildingCost, income))
    return 0;
  chamber.Build();
  return 3;
}

double Treasures::Acquire(BoostCardModel& treasure) {
  treasure.Acquire();
  constexpr std::size_t kArtifact = 8;  // "Artifact", with which their terms begin
  _diary.New(Diary::Treasure, treasure.Data().Name.substr(kArtifact));
  return 3;
}

double Treasures::SpendGems() {
  if (!_world.Get<IShopUnlockModel>().IsUnlocked().Value()) return 0;
  BoostCardModel* wish = nullptr;
  if (_world.Get<BoostCardsUnlockModel>().IsBuilt().Value())
    for (const auto& treasure : _world.Get<BoostCardsPool>().BoostCards())
      if (treasure->Data().BoostCardUnlockType == BoostCardsUnlockType::SuperCash &&
          treasure->BoostCardState().Value() == BoostCardStateType::NotAcquired &&
          (!wish || treasure->Data().Cost < wish->Data().Cost))
        wish = treasure.get();
  if (wish && wish->CanBuy().Value()) return Acquire(*wish);

  const auto buy = [this](IGPType shelf, std::size_t place) {
    BundleModel& thing = *_world.Get<BundlePool>().GetPurchasableModels(shelf).at(place);
    if (!thing.CanBuy()) return false;
    thing.Purchase();
    return true;
  };
  using Goal = MissionRequirementType;
  if ((_missions.Want(Goal::GemsSpent) && buy(IGPType::InstantCash, 0)) ||
      (_missions.Want(Goal::BuyBoosts) && buy(IGPType::Boosts, 0)) || (!wish && buy(IGPType::Chests, 1)))
    return 5;
  return 0;
}

}  // namespace varnholt::pace
