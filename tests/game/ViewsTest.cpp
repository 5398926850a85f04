#include <gtest/gtest.h>

#include "engine/audio/AudioPlayer.h"
#include "engine/loop/Engine.h"
#include "engine/render/Atlas.h"
#include "engine/views/Workshop.h"

namespace varnholt {
namespace {

// What no play script opens can have a mistake, too.
TEST(Views, CanAllBeMade) {
  const Assets assets;
  const Atlas pictures(assets.Folder("art"));
  Engine engine(&DateTime::Now);
  AudioPlayer audio;
  const Workshop workshop(assets, pictures, engine, audio);
  Node nowhere("Nowhere");
  for (const auto& file : std::filesystem::directory_iterator(assets.Folder("views"))) {
    const std::filesystem::path& view = file.path();
    if (view.extension() != ".xml" || view.stem() == "styles") continue;
    EXPECT_NO_THROW(workshop.views.Load(view.stem(), nowhere));
  }
}

}  // namespace
}  // namespace varnholt
