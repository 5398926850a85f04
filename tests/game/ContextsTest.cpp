#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/app/CheckSubContext.h"
#include "game/Game.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

// Nothing is made: a wish that nobody fulfils would otherwise be found by the first player who needs it.
TEST(Contexts, FulfilEveryWish) {
  const TestFolder folder;
  const Assets assets;
  Engine engine(&DateTime::Now);
  Hardware hardware({folder, {}, true, 0});
  Context root("GameRoot"), savegame("Savegame", &root), game("Game", &savegame);
  Game::InstallRoot(root, engine, hardware, assets, Pretend<ViewLoader&>(), Pretend<Texts&>());
  Game::InstallFeatures(savegame, game);

  for (Context* context : {&root, &savegame, &game}) EXPECT_THAT(context->Check(), testing::ElementsAre());
  EXPECT_THAT(AllSubContextChecks(), testing::Not(testing::IsEmpty()));
  for (const auto check : AllSubContextChecks()) EXPECT_THAT(check(game), testing::ElementsAre());
  for (Context* context : {&root, &savegame, &game})
    EXPECT_THAT(context->Forgotten(), testing::ElementsAre())
        << "they hear nothing until somebody uses them: AtOnce?";
}

}  // namespace
}  // namespace varnholt
