#pragma once
#include <vector>

#include "game/battle/BattleMode.h"
#include "game/daily/missions/MissionDetailsDto.h"
#include "game/daily/missions/MissionsDescriptionService.h"
#include "game/reports/analytics/AnalyticsKeys.h"
#include "game/reports/analytics/RewardTypeSubtypeFetcher.h"
#include "packages/dataplatform/payloads/EconomyTransactionPayload.h"

namespace varnholt {

// What the player got, and gave for it, as the reports say it.
class EconomyTransactionPayloadFactory {
 public:
  using Payload = EconomyTransactionPayload;
  using Items = std::vector<RewardItem>;
  EconomyTransactionPayloadFactory(const RewardTypeSubtypeFetcher& rewardWords,
                                   const MissionsDescriptionService& missionDescriptions)
      : _rewardWords(rewardWords), _missionDescriptions(missionDescriptions) {}

  Payload CreateDailyRewardCollectedPayload(const RewardItem& rewardItem, std::int32_t day) const;
  Payload CreateSuperCashSpentWithPayload(const RewardItem& item, double cost,
                                          AnalyticsKeys spentLocation) const;
  Payload CreateBattleCompletedPayload(const Items& items, BattleMode mode, std::int32_t level,
                                       std::int32_t energyCost, std::int32_t evolution) const;
  Payload CreateReceivedIapItemsPayload(const Items& items, std::int32_t iapId,
                                        const std::string& iapName) const;
  Payload CreateReceivedSupercashPayload(double amount, std::int32_t id, const std::string& name,
                                         AnalyticsKeys receivedLocation) const;
  Payload CreateReceivedSupercashPayload(double amount, AnalyticsKeys receivedLocation) const;
  Payload CreateCaptainCardAcquired(double cost, std::int32_t captainId, std::int32_t cards,
                                    std::int32_t rank) const;
  Payload CreateCaptainCardAcquired(std::int32_t captainId, std::int32_t rank, std::int32_t iapId,
                                    const std::string& iapName) const;
  Payload CreateMissionRewardsItemsPayload(const Items& items, const MissionDetailsDto& mission) const;
  Payload CreateShipBoughtPayload(const RewardItem& item, std::int32_t cost) const;

 private:
  TransactionData Item(const RewardItem& item) const;
  std::vector<TransactionData> AllOf(const Items& items) const;
  TransactionData CaptainCard(std::int32_t captainId, std::int32_t rank, std::int32_t cards) const;

  const RewardTypeSubtypeFetcher& _rewardWords;
  const MissionsDescriptionService& _missionDescriptions;
};

}  // namespace varnholt
