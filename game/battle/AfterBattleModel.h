#pragma once
#include "game/balance/BattleShipConfig.h"
#include "game/balance/CaptainsConfig.h"
#include "game/battle/BattleProviderSelectionModel.h"
#include "game/battle/BattleResultDto.h"
#include "game/fleet/captains/CaptainsPool.h"
#include "game/reports/analytics/IAnalyticsLogger.h"
#include "game/rewards/gifts/IRewardProcessor.h"
#include "game/shell/savegame/ISavegameScheduler.h"

namespace varnholt {

// What a battle leaves behind: captains have learned, and a victory pays. It does so at once, so that nothing
// is lost with a game that ends before the player has seen it.
class AfterBattleModel {
 public:
  struct Surroundings {
    const BattleProviderSelectionModel& Battles;
    const IBattleModeSelectionModel& Mode;
    const BattleShipConfig& Config;
    const ShipsData& ShipTable;
    const CaptainsConfig& Learning;
    const CaptainsPool& Captains;
    IRewardProcessor& Rewards;
    IAnalyticsLogger& Diary;
    ISavegameScheduler& Saving;
    Scheduler& Time;
  };
  AfterBattleModel(IDisposer& life, const Surroundings& around) : _life(life), _around(around) {}

  void SetResult(const BattleResultDto& result);
  void Show(const BattleResultDto& result);
  // The result, a moment after `Show`: until then the player sees the last ship sink.
  const Observable<varnholt::BattleResultDto>& BattleResultDto() const { return _shown; }
  // Of the latest battle: once it is won, its level may have others.
  const std::vector<EnemyShip>& Enemies() const { return _enemies; }
  const std::vector<RewardItem>& Rewards() const { return _rewards; }

 private:
  void GainExperience(const varnholt::BattleResultDto& result);
  void Pay(std::int32_t level);

  IDisposer& _life;
  const Surroundings& _around;
  std::vector<EnemyShip> _enemies;
  std::vector<RewardItem> _rewards;
  Subject<varnholt::BattleResultDto> _shown;
};

}  // namespace varnholt
