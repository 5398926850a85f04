#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/app/CheckSubContext.h"
#include "game/Game.h"
#include "game/shell/BuildKind.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

// Looks through all bindings without making anything. Classes are made when they are needed, so that
// otherwise a player would be the first to find out that one lacks something.
class Contexts : public testing::TestWithParam<RuntimePlatform> {};

TEST_P(Contexts, FulfilEveryWish) {
  const TestFolder folder;
  const Assets assets;
  Engine engine(&DateTime::Now);
  Hardware hardware({folder, {}, true, 0});
  Context root("GameRoot"), savegame("Savegame", &root), game("Game", &savegame);
  Game::InstallRoot(root, engine, hardware, assets, Pretend<ViewLoader&>(), Pretend<Texts&>());
  root.Get<BuildKind>().Platform = GetParam();
  Game::InstallFeatures(savegame, game);

  for (Context* context : {&root, &savegame, &game}) EXPECT_THAT(context->Check(), testing::ElementsAre());
  EXPECT_THAT(AllSubContextChecks(), testing::Not(testing::IsEmpty()));
  for (const auto check : AllSubContextChecks()) EXPECT_THAT(check(game), testing::ElementsAre());
  for (Context* context : {&root, &savegame, &game})
    EXPECT_THAT(context->Forgotten(), testing::ElementsAre())
        << "they hear nothing until somebody uses them: AtOnce?";
}
INSTANTIATE_TEST_SUITE_P(All, Contexts, testing::Values(RuntimePlatform::Android, RuntimePlatform::Ios));

}  // namespace
}  // namespace varnholt
