#pragma once
#include "base/container/Serves.h"
#include "game/reports/analytics/EconomyTransactionPayloadFactory.h"
#include "game/reports/analytics/IAnalyticsBus.h"
#include "game/reports/analytics/IAnalyticsLogger.h"
#include "game/reports/analytics/ProgressionMilestonePayloadFactory.h"

namespace varnholt {

// Puts what happened into the words of the reports.
class DataSdkAnalytics final : public IAnalyticsLogger {
 public:
  using Interfaces = Serves<IAnalyticsLogger>;
  DataSdkAnalytics(IAnalyticsBus& bus, const EconomyTransactionPayloadFactory& transactions,
                   const ProgressionMilestonePayloadFactory& milestones)
      : _bus(bus), _transactions(transactions), _milestones(milestones) {}

  void LogTutorialComplete(AnalyticsKeys tutorialName) override {
    _bus.Publish(_milestones.CreateTutorialCompleted(tutorialName));
  }
  void LogDockBought(std::int32_t dockCount) override {
    _bus.Publish(_milestones.CreateDockBought(dockCount));
  }
  void LogBattleFought(const std::map<std::string, std::string>& context) override {
    _bus.Publish(_milestones.CreateBattleFought(context));
  }
  void LogMissionComplete(std::int32_t bundle, std::int32_t missionNumber) override {
    _bus.Publish(_milestones.CreateMissionCompleted(bundle, missionNumber));
  }

  void LogReceivedIapItems(const std::vector<RewardItem>& items, std::int32_t iapId,
                           const std::string& iapName) override {
    _bus.Publish(_transactions.CreateReceivedIapItemsPayload(items, iapId, iapName));
  }
  void LogMissionRewards(const std::vector<RewardItem>& items, const MissionDetailsDto& mission) override {
    _bus.Publish(_transactions.CreateMissionRewardsItemsPayload(items, mission));
  }
  void LogBattleRewards(const std::vector<RewardItem>& items, BattleMode battleMode, std::int32_t battleLevel,
                        std::int32_t energyCost) override {
    _bus.Publish(_transactions.CreateBattleCompletedPayload(items, battleMode, battleLevel, energyCost, 0));
  }
  void LogDailyRewardCollected(const RewardItem& item, std::int32_t day) override {
    _bus.Publish(_transactions.CreateDailyRewardCollectedPayload(item, day));
  }
  void LogSupercashReceived(double amount, std::int32_t iapId, const std::string& iapName,
                            AnalyticsKeys receivedLocation) override {
    _bus.Publish(_transactions.CreateReceivedSupercashPayload(amount, iapId, iapName, receivedLocation));
  }
  void LogSupercashReceived(double amount, AnalyticsKeys receivedLocation) override {
    _bus.Publish(_transactions.CreateReceivedSupercashPayload(amount, receivedLocation));
  }
  void LogSupercashSpent(const RewardItem& item, double cost, AnalyticsKeys spentLocation) override {
    _bus.Publish(_transactions.CreateSuperCashSpentWithPayload(item, cost, spentLocation));
  }
  void LogCaptainCardAcquired(double cost, std::int32_t captainId, std::int32_t totalOwnedCards,
                              std::int32_t stars) override {
    _bus.Publish(_transactions.CreateCaptainCardAcquired(cost, captainId, totalOwnedCards, stars));
  }
  void LogCaptainCardAcquired(std::int32_t captainId, std::int32_t starAmount, std::int32_t iapId,
                              const std::string& iapName) override {
    _bus.Publish(_transactions.CreateCaptainCardAcquired(captainId, starAmount, iapId, iapName));
  }
  void LogShipBought(const RewardItem& item, std::int32_t cost) override {
    _bus.Publish(_transactions.CreateShipBoughtPayload(item, cost));
  }

 private:
  IAnalyticsBus& _bus;
  const EconomyTransactionPayloadFactory& _transactions;
  const ProgressionMilestonePayloadFactory& _milestones;
};

}  // namespace varnholt
