/*
 * Lists the milestones told to the attribution SDK and maps each to the event name sent for it.
 */
#pragma once
#include <cstdint>
#include <stdexcept>
#include <string>

namespace varnholt {

// What the attribution SDK hears of a player's way.
enum class AnalyticsEventType : std::int32_t {
  // The values are indexes into kNames below, so a new event needs its name at the same place
  // there.
  AdWatched = 0,
  AdsWatched10 = 1,
  AdsWatched20 = 2,
  AdsWatched30 = 3,
  AdsWatched40 = 4,
  DockBought5 = 5,
  DockBought6 = 6,
  DockBought7 = 7
};

inline std::string ToAttributionEvent(AnalyticsEventType eventType) {
  constexpr const char* kNames[] = {"qx_ad_watched",   "ads_watched_010", "ads_watched_020",
                                    "ads_watched_030", "ads_watched_040", "dock_bought_05",
                                    "dock_bought_06",  "dock_bought_07"};
  // A negative value turns into a huge unsigned one, so the single check below catches both ends.
  const auto number = static_cast<std::size_t>(eventType);
  if (number >= std::size(kNames)) throw std::out_of_range("eventType: " + std::to_string(number));
  return kNames[number];
}

}  // namespace varnholt
