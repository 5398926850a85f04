#pragma once
#include <array>
#include <map>
#include <optional>
#include <vector>

#include "game/balance/MissionRequirementsEntity.h"
#include "game/balance/RewardItem.h"
#include "tools/pace/World.h"

namespace varnholt::pace::sketches {

// Missions have no rules yet: these follow their tables, and pay at once.
class Missions {
 public:
  using Goal = MissionRequirementType;
  explicit Missions(World& world);

  void Did(Goal what, double times = 1) { _deeds[what] += times; }  // what nothing else counts
  bool Want(Goal what) const;                                       // whether some open mission asks for it
  void Update();

 private:
  struct Mission {
    MissionRequirementsEntity::Param goal;
    std::vector<RewardItem> rewards;
  };
  struct Task {
    const Mission* mission = nullptr;  // none is left, or it has paid
    double begun = 0;                  // what was counted by then
  };
  struct Line {
    MissionRequirementsEntity::Param unlock;
    std::vector<Mission> missions;
    std::size_t next = 0;
    Task task;
  };

  double Count(const MissionRequirementsEntity::Param& goal) const;
  Task Begin(const Mission& mission) const { return {&mission, Count(mission.goal)}; }
  void Finish(Task& task) const;
  void DrawDailyOnes();

  World& _world;
  std::map<Goal, double> _deeds;
  std::vector<Line> _lines;
  std::vector<Mission> _daily;
  std::array<Task, 3> _today;
  std::array<const Mission*, 3> _yesterday{};
  std::map<std::string, std::int32_t> _levels;  // of the ships
  std::int32_t _day = -1;
  double _updated = 0;
};

}  // namespace varnholt::pace::sketches
