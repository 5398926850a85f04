/*
 * Watches the number of docks and of watched ads and sends an event when a count hits a listed
 * step. Initialize sets up the subscriptions, which last as long as the given life. TrackEvent
 * drops events while the SDK hasn't started or consent is missing, and nothing here stores them
 * for later.
 */
#pragma once
#include "game/economy/StatisticsPersistence.h"
#include "game/fleet/docks/DocksModelPool.h"
#include "game/reports/partners/AttributionAnalyticsProvider.h"

namespace varnholt {

// The steps of a player's way that count for advertisers. What a savegame has reached already is told again
// whenever it is loaded.
class AttributionCustomEventsModel final : public IInitializable {
 public:
  AttributionCustomEventsModel(IDisposer& life, AttributionAnalyticsProvider& attribution,
                               const DocksModelPool& docks, const StatisticsPersistence& statistics)
      : _life(life), _attribution(attribution), _docks(docks), _statistics(statistics) {}

  void Initialize() override {
    using Type = AnalyticsEventType;
    _docks.Count().Subscribe(_life, [this](std::int32_t count) {
      Tell(count, {{5, Type::DockBought5}, {6, Type::DockBought6}, {7, Type::DockBought7}});
    });
    const auto& watched = _statistics.AdsWatched();
    // The first value is the count already reached, not an ad just watched, so it is skipped.
    watched.Skip(1).Subscribe(_life, [this] { _attribution.TrackEvent(Type::AdWatched); });
    // Nothing is skipped here: a savegame loaded at 20 ads tells AdsWatched20 again, one loaded at
    // 25 tells no step.
    watched.Subscribe(_life, [this](std::int32_t count) {
      Tell(count, {{10, Type::AdsWatched10},
                   {20, Type::AdsWatched20},
                   {30, Type::AdsWatched30},
                   {40, Type::AdsWatched40}});
    });
  }

 private:
  void Tell(std::int32_t count, const std::map<std::int32_t, AnalyticsEventType>& steps) {
    // Only an exact match counts. If the docks went from 4 straight to 6, DockBought5 would not be
    // sent.
    if (const auto step = steps.find(count); step != steps.end()) _attribution.TrackEvent(step->second);
  }

  IDisposer& _life;
  AttributionAnalyticsProvider& _attribution;
  const DocksModelPool& _docks;
  const StatisticsPersistence& _statistics;
};

}  // namespace varnholt
