/*
 * Gives rewards and captains their names in reports, from balance tables and game data it borrows.
 * It holds no state of its own, so an answer depends on the tables and the reward alone.
 */
#pragma once
#include <string>

#include "game/balance/RewardItem.h"

namespace varnholt {

class CaptainsData;
class ShipPartsGatchaData;
class ShipsData;
struct BoostCardsConfig;
struct BoostsBundlesConfig;
struct CaptainCashBundlesConfig;
struct EnergyBundlesConfig;
struct InstantCashBundlesConfig;

// Says in a word which chest, ship or captain a reward is.
class RewardTypeSubtypeFetcher {
 public:
  // Bundles the tables so that the constructor takes one argument.
  struct Sources {
    const ShipPartsGatchaData& ChestTable;
    const ShipsData& ShipTable;
    const InstantCashBundlesConfig& CashPacks;
    const BoostsBundlesConfig& BoostPacks;
    const EnergyBundlesConfig& EnergyPacks;
    const CaptainCashBundlesConfig& CaptainCashPacks;
    const CaptainsData& CaptainTable;
    const BoostCardsConfig& BoostCards;
  };
  explicit RewardTypeSubtypeFetcher(const Sources& sources) : _sources(sources) {}

  std::string SubTypeToString(const RewardItem& rewardItem) const;  // without blanks
  std::string GetCaptainName(std::int32_t id) const;

 private:
  std::string Description(const RewardItem& rewardItem) const;

  // A reference to the bundle, not a copy: the Sources object itself must outlive the fetcher, not
  // just the tables in it.
  const Sources& _sources;
};

}  // namespace varnholt
