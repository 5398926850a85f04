#include "game/balance/BoostCardsConfig.h"
#include "tools/tables/Output.h"

namespace varnholt::tables {

// Equal factors follow one another, different ones add up, and gold is counted when a ship lands: there is
// something to find out. Prices in gold are at most five minutes of income on the day they come.
void WriteTreasures(const Output& output) {
  using enum BoostCardsUnlockType;
  constexpr std::int64_t kMinute = 60, kHour = 3600;
  output.Config(BoostCardsConfig{
      .BoostCardMappings =
          {
              // Savegames know a treasure by its number, wherever it stands.
              // For every visit
              {"ArtifactCat", 1, Cash, 2e4, 2, kMinute, kHour, "artifact_cat"},
              // The only thing that needs a video, once; a luxury
              {"ArtifactTelescope", 2, Ad, 0, 2, 2 * kMinute, 4 * kHour, "artifact_telescope"},
              // Short and strong
              {"ArtifactOctopus", 3, SuperCash, 40, 3, 30, 3 * kHour, "artifact_octopus"},
              // For the night, from the first evening on
              {"ArtifactMermaid", 4, Cash, 5e5, 1.5, 8 * kHour, 16 * kHour, "artifact_mermaid"},
              // Fills a short visit
              {"ArtifactCompass", 5, Cash, 2e10, 2, 3 * kMinute, 4 * kHour, "artifact_compass"},
              // Shorter and stronger
              {"ArtifactBottle", 6, SuperCash, 100, 4, 12, 6 * kHour, "artifact_bottle"},
              // For the long visit of the day
              {"ArtifactGlobe", 7, Cash, 2e12, 2, 10 * kMinute, 12 * kHour, "artifact_globe"},
              // Also for every visit, later on
              {"ArtifactJournal", 8, Cash, 4e13, 2, 5 * kMinute, 3 * kHour, "artifact_journal"},
              // For those who know when a great ship lands
              {"ArtifactSextant", 9, Cash, 2e16, 7, 7, 12 * kHour, "artifact_sextant"},
              // The dearest one, to save for
              {"ArtifactMap", 10, SuperCash, 160, 3, 5 * kMinute, 20 * kHour, "artifact_map"},
          },
      .BuildingCost = 4e4,
      .DockUnlockCount = 5});
}

}  // namespace varnholt::tables
