#pragma once
#include <vector>

#include "base/container/Factory.h"
#include "base/reactive/CustomLifecycle.h"
#include "engine/render/ISprites.h"
#include "engine/views/IViewPool.h"
#include "game/balance/RewardItem.h"
#include "game/battle/battlemap/BattleRewardItemView.h"
#include "game/rewards/gifts/RewardsDescriptionService.h"
#include "game/rewards/gifts/SpriteService.h"

namespace varnholt {

// A list of what a victory brings.
class BattleRewardsViewController {
 public:
  using Factory = varnholt::Factory<BattleRewardsViewController(Node& row)>;
  BattleRewardsViewController(Node& row, IDisposer& life, IViewPool<BattleRewardItemView>& items,
                              const SpriteService& pictures,
                              const RewardsDescriptionService& rewardDescriptions, const ViewLoader& loader)
      : _row(row),
        _shown(life),
        _items(items),
        _pictures(pictures),
        _rewardDescriptions(rewardDescriptions),
        _sprites(loader.Tools().sprites) {}

  void SetRewards(const std::vector<RewardItem>& rewards) {
    _shown.Reset();
    for (const auto& [type, subType, amount] : rewards) {
      BattleRewardItemView& item = _items.Spawn(_shown);
      item.Root().MoveTo(_row);
      item.SetReward(_sprites.Find(_pictures.GetRewardSprite(type, subType)),
                     _rewardDescriptions.GetBattleRewardText(type, amount, subType));
    }
  }

 private:
  Node& _row;
  CustomLifecycle _shown;
  IViewPool<BattleRewardItemView>& _items;
  const SpriteService& _pictures;
  const RewardsDescriptionService& _rewardDescriptions;
  const ISprites& _sprites;
};

}  // namespace varnholt
