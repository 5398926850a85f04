#pragma once
#include <gmock/gmock.h>

#include "game/reports/analytics/IAnalyticsLogger.h"

namespace varnholt {

// Hears what a rule reports: EXPECT_CALL(_diary, LogDockBought(2)).
class AnalyticsLogger : public IAnalyticsLogger {
 public:
  using Items = std::vector<RewardItem>;
  using Context = std::map<std::string, std::string>;
  using Number = std::int32_t;
  using Name = std::string;

  MOCK_METHOD(void, LogTutorialComplete, (AnalyticsKeys), (override));
  MOCK_METHOD(void, LogDockBought, (Number), (override));
  MOCK_METHOD(void, LogBattleFought, (const Context&), (override));
  MOCK_METHOD(void, LogMissionComplete, (Number, Number), (override));
  MOCK_METHOD(void, LogReceivedIapItems, (const Items&, Number, const Name&), (override));
  MOCK_METHOD(void, LogMissionRewards, (const Items&, const MissionDetailsDto&), (override));
  MOCK_METHOD(void, LogBattleRewards, (const Items&, BattleMode, Number, Number), (override));
  MOCK_METHOD(void, LogDailyRewardCollected, (const RewardItem&, Number), (override));
  MOCK_METHOD(void, LogSupercashReceived, (double, Number, const Name&, AnalyticsKeys), (override));
  MOCK_METHOD(void, LogSupercashReceived, (double, AnalyticsKeys), (override));
  MOCK_METHOD(void, LogSupercashSpent, (const RewardItem&, double, AnalyticsKeys), (override));
  MOCK_METHOD(void, LogCaptainCardAcquired, (double, Number, Number, Number), (override));
  MOCK_METHOD(void, LogCaptainCardAcquired, (Number, Number, Number, const Name&), (override));
  MOCK_METHOD(void, LogShipBought, (const RewardItem&, Number), (override));
};

}  // namespace varnholt
