#pragma once
#include <optional>
#include <tuple>

#include "packages/dataplatform/payloads/PremiumCurrencyPayloads.h"

namespace varnholt::pellmark {

// Only what belongs to the purchase is there.
struct SpendContext : ISpendContext {
  std::optional<std::int32_t> Section, SiteId, Prestige, ManagerId, SkillType, NumberOfSkillPoints,
      ChestRarity, NumberOfEventSiteExtensions;
  std::optional<double> NumberOfGems;
  std::optional<std::int32_t> GemType, EventSiteId;
  std::int32_t EventSeasonId = 0, EventSeasonLevel = 0;
  std::optional<std::int64_t> InstantCashProductionTimeSeconds, BoostDurationSeconds;
  std::optional<double> BoostIncreaseFactor;

  bool operator==(const SpendContext& other) const;
  std::size_t GetHashCode() const;
  void Tell(Fields& f) {
    f("Section", Section);
    f("SiteId", SiteId);
    f("Prestige", Prestige);
    f("ManagerId", ManagerId);
    f("SkillType", SkillType);
    f("NumberOfSkillPoints", NumberOfSkillPoints);
    f("ChestRarity", ChestRarity);
    f("NumberOfEventSiteExtensions", NumberOfEventSiteExtensions);
    f("NumberOfGems", NumberOfGems);
    f("GemType", GemType);
    f("EventSiteId", EventSiteId);
    f("EventSeasonId", EventSeasonId);
    f("EventSeasonLevel", EventSeasonLevel);
    f("InstantCashProductionTimeSeconds", InstantCashProductionTimeSeconds);
    f("BoostDurationSeconds", BoostDurationSeconds);
    f("BoostIncreaseFactor", BoostIncreaseFactor);
  }

 private:
  auto All() const {
    return std::tie(Section, SiteId, Prestige, ManagerId, SkillType, NumberOfSkillPoints, ChestRarity,
                    NumberOfEventSiteExtensions, NumberOfGems, GemType, EventSiteId, EventSeasonId,
                    EventSeasonLevel, InstantCashProductionTimeSeconds, BoostDurationSeconds,
                    BoostIncreaseFactor);
  }
};

}  // namespace varnholt::pellmark

namespace varnholt::dorvane {

// This game tells nothing more. Each is equal to itself alone.
struct SpendContext : ISpendContext {
  bool operator==(const SpendContext& other) const { return this == &other; }
  void Tell(Fields&) {}
};

}  // namespace varnholt::dorvane
