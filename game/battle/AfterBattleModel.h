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

// What a battle leaves behind: captains have learned, and a victory pays. In the saga it does so at once, so
// that nothing is lost with a game that ends on its result; the adventure pays when the player is back on the
// map.
class AfterBattleModel {
 public:
  struct Surroundings {
    const BattleProviderSelectionModel& Battles;
    const IBattleModeSelectionModel& Mode;
    const BattleShipConfig& Config;
    const ShipsData& Ships;
    const CaptainsConfig& Learning;
    const CaptainsPool& Captains;
    IRewardProcessor& Rewards;
    IAnalyticsLogger& Diary;
    ISavegameScheduler& Saving;
    Scheduler& Time;
  };
  AfterBattleModel(IDisposer& life, const Surroundings& around) : _life(life), _around(around) {}

  void SetResult(const BattleResultDto& result);
  // A moment later, when the last ship has sunk: now it can be shown.
  const Observable<varnholt::BattleResultDto>& BattleResultDto() const { return _shown; }
  const std::vector<RewardItem>& Rewards() const { return _rewards; }  // of the latest one
  void Collect();  // once the player is back on the map; doing so again changes nothing

 private:
  void GainExperience(const varnholt::BattleResultDto& result);
  void Pay();

  IDisposer& _life;
  const Surroundings& _around;
  std::int32_t _level = 0;
  std::vector<RewardItem> _rewards;
  bool _isOwed = false;
  Subject<varnholt::BattleResultDto> _shown;
};

}  // namespace varnholt
