/*
 * Turns reports into text that a test can compare as a whole. Each method picks the facts worth
 * checking and passes them to Note, which starts a line with the event's name and appends each
 * fact as the Said for its type writes it. Lines stay in the order of the calls. Facts that a
 * method doesn't pass on, such as a mission's details, can't be checked here.
 */
#pragma once
#include "game/balance/RewardItem.h"
#include "game/reports/analytics/AnalyticsKeys.h"
#include "game/reports/analytics/IAnalyticsLogger.h"

namespace varnholt {

// Writes down what a rule reports, a line each: "DockBought 2".
class AnalyticsLogger final : public IAnalyticsLogger {
 public:
  using Items = std::vector<RewardItem>;
  using Number = std::int32_t;
  using Name = std::string;

  void LogTutorialComplete(AnalyticsKeys tutorial) override { Note("TutorialComplete", tutorial); }
  void LogDockBought(Number docks) override { Note("DockBought", docks); }
  // The map is left out, so the line is the bare name.
  void LogBattleFought(const std::map<Name, Name>&) override { Note("BattleFought"); }
  void LogMissionComplete(Number bundle, Number mission) override {
    Note("MissionComplete", bundle, mission);
  }
  void LogReceivedIapItems(const Items& items, Number id, const Name& name) override {
    Note("ReceivedIapItems", items, id, name);
  }
  void LogMissionRewards(const Items& items, const MissionDetailsDto&) override {
    Note("MissionRewards", items);
  }
  void LogBattleRewards(const Items& items, BattleMode, Number level, Number energy) override {
    Note("BattleRewards", items, level, energy);
  }
  void LogDailyRewardCollected(const RewardItem&, Number day) override { Note("DailyRewardCollected", day); }
  // Shares its name with the shorter overload below; the lines differ only in their facts, with id
  // and name between the amount and the place.
  void LogSupercashReceived(double gems, Number id, const Name& name, AnalyticsKeys place) override {
    Note("SupercashReceived", gems, id, name, place);
  }
  void LogSupercashReceived(double gems, AnalyticsKeys place) override {
    Note("SupercashReceived", gems, place);
  }
  void LogSupercashSpent(const RewardItem&, double gems, AnalyticsKeys place) override {
    Note("SupercashSpent", gems, place);
  }
  void LogCaptainCardAcquired(double cost, Number captain, Number cards, Number stars) override {
    Note("CaptainCardAcquired", cost, captain, cards, stars);
  }
  // Both overloads write four facts under one name, but in another order: here the captain comes
  // first, above it is the cost.
  void LogCaptainCardAcquired(Number captain, Number stars, Number id, const Name& name) override {
    Note("CaptainCardAcquired", captain, stars, id, name);
  }
  void LogShipBought(const RewardItem&, Number cost) override { Note("ShipBought", cost); }

  std::vector<std::string> lines;

 private:
  // Cuts off the fraction, so 2.75 becomes 2. Whole numbers come here too, since a Number converts
  // to double, which holds every 32-bit value exactly.
  static std::string Said(double number) { return std::to_string(static_cast<std::int64_t>(number)); }
  static std::string Said(const Name& name) { return name; }
  static std::string Said(AnalyticsKeys key) { return EnumHelper<AnalyticsKeys>::NameOf(key); }
  // Tells how many items there are, not which: three of them become 3.
  static std::string Said(const Items& items) { return std::to_string(items.size()); }
  template <class... T>
  void Note(const char* what, const T&... facts) {
    // The line is added first and then grows in place, a blank before each fact, from left to
    // right. Without facts the name stands alone.
    lines.emplace_back(what);
    ((lines.back() += " " + Said(facts)), ...);
  }
};

}  // namespace varnholt
