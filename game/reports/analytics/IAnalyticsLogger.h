/*
 * Declares the calls by which features report progress, rewards and purchases, and leaves open how
 * a report is packed or sent. The calls return nothing, so a caller can't learn here whether a
 * report went out. Lists, maps and texts come as const references: an implementation that needs
 * them after the call must copy them.
 */
#pragma once
#include <cstdint>
#include <map>
#include <string>
#include <vector>

namespace varnholt {

// The fixed underlying type lets these enums be passed by value without their enumerators. It has
// to match the one in the full definition, or the code won't compile.
enum class AnalyticsKeys : std::int32_t;
enum class BattleMode : std::int32_t;
struct MissionDetailsDto;
struct RewardItem;

// The game's diary: features tell here what happened, when it happened.
class IAnalyticsLogger {
 public:
  virtual ~IAnalyticsLogger() = default;

  // How far the player has come
  virtual void LogTutorialComplete(AnalyticsKeys tutorialName) = 0;
  virtual void LogDockBought(std::int32_t dockCount) = 0;
  virtual void LogBattleFought(const std::map<std::string, std::string>& context) = 0;
  virtual void LogMissionComplete(std::int32_t bundle, std::int32_t missionNumber) = 0;

  // What the player got, and gave for it
  virtual void LogReceivedIapItems(const std::vector<RewardItem>& items, std::int32_t iapId,
                                   const std::string& iapName) = 0;
  virtual void LogMissionRewards(const std::vector<RewardItem>& items, const MissionDetailsDto& mission) = 0;
  virtual void LogBattleRewards(const std::vector<RewardItem>& items, BattleMode battleMode,
                                std::int32_t battleLevel, std::int32_t energyCost) = 0;
  virtual void LogDailyRewardCollected(const RewardItem& item, std::int32_t day) = 0;
  virtual void LogSupercashReceived(double amount, std::int32_t iapId, const std::string& iapName,
                                    AnalyticsKeys receivedLocation) = 0;
  // For supercash with no purchase behind it, so there is no id or name to give.
  virtual void LogSupercashReceived(double amount, AnalyticsKeys receivedLocation) = 0;
  virtual void LogSupercashSpent(const RewardItem& item, double cost, AnalyticsKeys spentLocation) = 0;
  virtual void LogCaptainCardAcquired(double cost, std::int32_t captainId, std::int32_t totalOwnedCards,
                                      std::int32_t stars) = 0;
  // The last argument, a text instead of a number, tells this overload from the one above. It
  // carries the purchase's id and name in place of the cost and the total of cards.
  virtual void LogCaptainCardAcquired(std::int32_t captainId, std::int32_t starAmount, std::int32_t iapId,
                                      const std::string& iapName) = 0;
  virtual void LogShipBought(const RewardItem& item, std::int32_t cost) = 0;
};

}  // namespace varnholt
