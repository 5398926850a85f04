#pragma once
#include <algorithm>

#include "game/daily/missions/MissionRequirementsFactory.h"

namespace varnholt {

// A goal that begins to be watched, and the ways in which a player comes nearer to it.
struct MissionGoal {
  const MissionRequirementsFactory::Surroundings& Game;
  const MissionRequirementDto Asked;
  MissionRequirementPersistence& Reached;
  IDisposer& Life;

  // For a value that is itself the progress, such as the number of docks.
  template <class T>
  void Follow(const Observable<T>& progress) const {
    progress.Subscribe(
        Life, [&reached = Reached](const T& value) { reached.SetProgress(static_cast<double>(value)); });
  }
  void FollowUpToGoal(const Observable<double>& amount) const {
    Follow(amount.Select([most = Asked.RequiredValue](double value) { return std::min(value, most); }));
  }

  // What is gained from now on. What came while nobody watched doesn't count.
  template <class T>
  void CountGains(const IReadOnlyReactiveProperty<T>& value) const {
    value.Pairwise().Subscribe(Life, [&reached = Reached](const std::pair<T, T>& change) {
      Add(reached, static_cast<double>(change.second - change.first));
    });
  }

  // The same with what came while the game was closed, such as the ships that the player had sent out before.
  void CountGainsAndAbsence(const IReadOnlyReactiveProperty<double>& value) const {
    value.Subscribe(Life, [&reached = Reached](double now) {
      const auto counted = static_cast<std::int64_t>(now);
      Add(reached, static_cast<double>(counted - reached.CustomObj().value_or(counted)));
      reached.SetCustomObject(counted);
    });
  }

  // What happens from now on
  template <class T>
  void CountEach(const Observable<T>& events) const {
    events.Subscribe(Life, [&reached = Reached] { Add(reached, 1); });
  }
  void CountAll(const Observable<std::int32_t>& amounts) const {
    amounts.Subscribe(Life, [&reached = Reached](std::int32_t amount) { Add(reached, amount); });
  }
  template <class T>
  void Await(const Observable<T>& event) const {
    event.Subscribe(Life, [&reached = Reached] { reached.SetProgress(1); });
  }

  // Also for those that join the fleet later, and as long as each belongs to it.
  void ForEachShip(void (*watch)(const MissionGoal& goal, const ShipModel& ship)) const {
    SubscribeForEachEntry(Life, Game.Ships.ShipModels(),
                          [goal = *this, watch](IDisposer& life, const ShipModelPool::Ship& ship) {
                            watch({goal.Game, goal.Asked, goal.Reached, life}, *ship);
                          });
  }

 private:
  static void Add(MissionRequirementPersistence& reached, double more) {
    reached.SetProgress(reached.Progress().Value() + more);
  }
};

}  // namespace varnholt
