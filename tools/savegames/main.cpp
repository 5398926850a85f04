// Plays the real rules, and keeps the island wherever testers want to begin: savegames FOLDER
#include <exception>
#include <fmt/format.h>

#include "base/json/JsonMigrationObject.h"
#include "engine/storage/Files.h"
#include "tools/pace/Player.h"

namespace varnholt::pace {
namespace {

// The file's name is what the testers read.
struct Milestone {
  std::int32_t docks;
  const char* name;
};
constexpr Milestone kMilestones[] = {
    {1, "New player"}, {3, "Three docks"}, {4, "Before the first battle"}, {10, "Ten docks"}};

void Keep(World& world, const std::filesystem::path& folder, const std::string& name) {
  GameSavegame island = world.Savegame();
  island.Id = name;
  JsonMigrationObject json(ToJson(island));
  json["Data"].Remove("ApplicationTimeSavegame");  // or whoever opens it would have been away since then
  WriteFile(folder / (name + ".json"), json.ToString() + "\n");
  fmt::print("{} after {:.1f} hours\n", name, world.Now() / 3600);
}

void Play(const std::filesystem::path& folder) {
  World world(1);
  Diary diary;
  Player player(world, diary);
  const Milestone* next = kMilestones;
  world.Get<Scheduler>().Every(world.Life(), 1, 1000, [&] {
    if (next == std::end(kMilestones) || world.Get<DocksModelPool>().Count().Value() < next->docks) return;
    Keep(world, folder, next++->name);
  });
  for (int day = 0; next != std::end(kMilestones); ++day)
    for (const double hour : {0., 4.5, 9.5, 13.}) {
      const double from = day * 86400 + hour * 3600;
      player.Play(from, from + 900);
    }
}

}  // namespace
}  // namespace varnholt::pace

int main(int count, char** arguments) {
  if (count != 2) {
    fmt::print(stderr, "Usage: savegames FOLDER\n");
    return 2;
  }
  try {
    varnholt::pace::Play(arguments[1]);
  } catch (const std::exception& error) {
    fmt::print(stderr, "{}\n", error.what());
    return 1;
  }
}
